export interface FileInfo {
  isFolder: boolean;
  /** In bytes; 0 for a folder. */
  size: number;
  /** In milliseconds since 1970. */
  modifiedAt: number;
}

/**
 * The app's files on the phone. A path may have "file://" in front. Under its name a file is either
 * whole or not there, and none ever takes the place of another: `write` and `move` fail instead.
 */
export interface FileSystem {
  /** Lives as long as the app; its place may change when the app is updated. */
  readonly documentsFolder: string;
  /** The system may empty it when the phone runs full. */
  readonly cacheFolder: string;
  /** Null when nothing is there. */
  getInfo(path: string): Promise<FileInfo | null>;
  /** The names in a folder, in no order. */
  list(folder: string): Promise<string[]>;
  read(path: string): Promise<Uint8Array<ArrayBuffer>>;
  write(path: string, content: Uint8Array): Promise<void>;
  /** Moves a file in one step. */
  move(source: string, destination: string): Promise<void>;
  /** Removes a file, or a folder file by file. */
  remove(path: string): Promise<void>;
  /** With the folders above it; one that exists stays as it is. */
  createFolder(path: string): Promise<void>;
  /** The address under which an image view finds the file. */
  getUri(path: string): Promise<string>;
  /** In bytes. */
  getDiskSpace(): Promise<{ free: number; total: number }>;
}
