import { createHmac } from 'node:crypto';

const LINK_LIFETIME_MS = 15 * 60_000;

export interface PhotoAnswer {
  status: number;
  body?: string;
}

/** Stores photos, but only under addresses that it has signed itself. */
export class PhotoStore {
  /** The photos by their addresses without the signatures. */
  readonly photos = new Map<string, Uint8Array>();

  constructor(private readonly onStored: (address: string) => void) {}

  sign(address: string): string {
    const expires = Date.now() + LINK_LIFETIME_MS;
    return `${address}?X-Amz-Expires=${expires}&X-Amz-Signature=${getSignature(address, expires)}`;
  }

  put(signedAddress: string, photo: Uint8Array): PhotoAnswer {
    const [address, query] = signedAddress.split('?');
    const parameters = new URLSearchParams(query);
    const expires = Number(parameters.get('X-Amz-Expires'));
    if (parameters.get('X-Amz-Signature') !== getSignature(address, expires)) {
      return refuse(403, 'SignatureDoesNotMatch', 'The request signature does not match');
    }
    if (expires < Date.now()) return refuse(403, 'AccessDenied', 'Request has expired');
    this.photos.set(address, photo);
    this.onStored(address);
    return { status: 200 };
  }
}

const getSignature = (address: string, expires: number) =>
  createHmac('sha256', 'stand-in').update(`${address} ${expires}`).digest('hex');

export const refuse = (status: number, code: string, message: string): PhotoAnswer => ({
  status,
  body: `<?xml version="1.0" encoding="UTF-8"?>\n<Error><Code>${code}</Code><Message>${message}</Message></Error>`,
});
