export interface DocumentDownload {
  url: string;
  /** The document's place, in `folder`. */
  path: string;
  mimeType: string;
  /** For the notification with which Android shows the download. */
  title: string;
  description: string;
}

/** Documents that the user keeps on the phone and reads in other apps. */
export interface DocumentStore {
  /** Where the user finds them. */
  readonly folder: string;
  /** The document lies in its place only when all of it has come. */
  download(download: DocumentDownload): Promise<void>;
  /** Lets the user choose the app. */
  open(path: string, mimeType: string): Promise<void>;
}
