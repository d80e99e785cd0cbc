/** What the cloud project's owner gives out for one platform of the app. */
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

/** Without a network a phone ends a write only when it has one again: no screen may wait for it. */
export interface CloudCollection {
  /** null: there is no such document. */
  fetch(document: string): Promise<CloudFields | null>;
  /** Replaces an earlier document as a whole. */
  save(document: string, fields: CloudFields): Promise<void>;
  /** Fields that aren't given keep their stored values. */
  merge(document: string, fields: CloudFields): Promise<void>;
}

export interface CloudDocumentStore {
  /** Names that could lead to another place are refused. */
  getCollection(...path: string[]): CloudCollection;
}

/** The connection to one cloud project, known on the device by its name. */
export interface CloudApp {
  readonly name: string;
}

export interface DocumentCloud {
  getApp(name: string): CloudApp | undefined;
  registerApp(name: string, credentials: CloudCredentials): Promise<CloudApp>;
  /** What was read or written stays on the device too, for times without a network. */
  getStore(app: CloudApp): CloudDocumentStore;
}
