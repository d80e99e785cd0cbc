import type { CloudFields } from '@/platform/cloud/DocumentCloud';

/** The cloud's documents by their whole path, free of any transport. */
export class CloudDocumentsService {
  readonly documents = new Map<string, CloudFields>();

  /** `path` is the path of the request: the document's name is its last part. */
  answer(method: string, path: string, fields: CloudFields): CloudFields | null {
    const name = decodeURIComponent(path.slice(path.lastIndexOf('/') + 1));
    if (method === 'PUT') this.documents.set(name, fields);
    if (method === 'PATCH') this.documents.set(name, { ...this.documents.get(name), ...fields });
    return this.documents.get(name) ?? null;
  }
}
