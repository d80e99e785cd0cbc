import type { CloudFields } from '@/platform/cloud/DocumentCloud';

/** The cloud's documents by their whole path, without any transport. */
export class CloudDocumentsService {
  readonly documents = new Map<string, CloudFields>();

  /** Answers a request. The last part of its `path` is the document's name. */
  answer(method: string, path: string, fields: CloudFields): CloudFields | null {
    const name = decodeURIComponent(path.slice(path.lastIndexOf('/') + 1));
    if (method === 'PUT') this.documents.set(name, fields);
    if (method === 'PATCH') this.documents.set(name, { ...this.documents.get(name), ...fields });
    return this.documents.get(name) ?? null;
  }
}
