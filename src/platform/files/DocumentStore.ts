export interface DocumentDownload {
  url: string;
  /** The document's place, from `getPath`. */
  path: string;
  mimeType: string;
  /** The title of Android's notification about the download. */
  title: string;
  description: string;
}

/** Documents that the user keeps on the phone and reads in other apps. */
export interface DocumentStore {
  /** Where a document of this name lies, or will lie, for the user to find. */
  getPath(name: string): Promise<string>;
  /** The document appears at its path only once it is complete. */
  download(download: DocumentDownload): Promise<void>;
  /** Opens the document in an app that the user chooses. */
  open(path: string, mimeType: string): Promise<void>;
}
