/** The cloud project's credentials for one platform of the app. */
export interface CloudCredentials {
  clientId: string;
  appId: string;
  apiKey: string;
  databaseURL: string;
  storageBucket: string;
  messagingSenderId: string;
  projectId: string;
}

export type CloudFields = Record<string, unknown>;

/**
 * Offline, `save` and `merge` don't end before the network is back: no screen may wait for them.
 */
export interface CloudCollection {
  /** Answers null when there is no such document. */
  fetch(document: string): Promise<CloudFields | null>;
  /** Stores the document; fields that aren't given are removed. */
  save(document: string, fields: CloudFields): Promise<void>;
  /** Stores the given fields; the document's other fields stay. */
  merge(document: string, fields: CloudFields): Promise<void>;
}

export interface CloudDocumentStore {
  /** Fails for a name that could lead to another place, such as "..". */
  getCollection(...path: string[]): CloudCollection;
}

/** The connection to one cloud project, known on the device by its name. */
export interface CloudApp {
  readonly name: string;
}

export interface DocumentCloud {
  getApp(name: string): CloudApp | undefined;
  registerApp(name: string, credentials: CloudCredentials): Promise<CloudApp>;
  /** Documents that were read or written can also be read offline. */
  getStore(app: CloudApp): CloudDocumentStore;
}
