/** Thrown when the service hasn't recognised the products yet, or couldn't be asked. */
export class NoResultError extends Error {
  constructor() {
    super('The response data is empty');
  }
}
