import type { IncomingMessage } from 'node:http';

export interface RestRequest {
  /** What the named groups of the route's pattern caught. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** The request itself, for a route that reads its body. */
  request: IncomingMessage;
}

/** One answer of the REST services. */
export interface RestRoute {
  method: string;
  /** For the path, as in /^\/webservices\/api\/shops\/(?<id>\d+)$/. */
  path: RegExp;
  /** The answer's body. */
  answer(request: RestRequest): unknown;
}

/** Thrown by a route, it becomes the answer. The module doesn't ask again after a status below 500. */
export class RestFailure extends Error {
  constructor(readonly status: number) {
    super(`Answered with ${status}`);
  }
}
