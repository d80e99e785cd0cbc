export interface FileInfo {
  isFolder: boolean;
  /** The file's size in bytes; 0 for a folder. */
  size: number;
  /** The time of the last change in milliseconds since 1970. */
  modifiedAt: number;
}

/**
 * The app's files on the phone. A path may begin with "file://". A file is either whole or not there,
 * and never replaces another one: `write` and `move` fail if there is a file of that name.
 */
export interface FileSystem {
  /** Stays until the app is removed, but an update of the app may change its path. */
  readonly documentsFolder: string;
  /** The system may empty this folder when the disk is full. */
  readonly cacheFolder: string;
  /** Answers null if there is no file or folder at the path. */
  getInfo(path: string): Promise<FileInfo | null>;
  /** The names of the files and folders in a folder, unordered. */
  list(folder: string): Promise<string[]>;
  read(path: string): Promise<Uint8Array<ArrayBuffer>>;
  write(path: string, content: Uint8Array): Promise<void>;
  /** Moves a file in one step. */
  move(source: string, destination: string): Promise<void>;
  /** Removes a file, or a folder file by file. */
  remove(path: string): Promise<void>;
  /** Creates the folder and those above it; existing ones stay as they are. */
  createFolder(path: string): Promise<void>;
  /** The address under which an image view finds the file. */
  getUri(path: string): Promise<string>;
  /** The free and the total space in bytes. */
  getDiskSpace(): Promise<{ free: number; total: number }>;
}
