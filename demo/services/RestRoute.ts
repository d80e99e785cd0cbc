import type { IncomingMessage } from 'node:http';

export interface RestRequest {
  /** The values of the named groups in the route's pattern. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** The request itself, for a route that reads its body. */
  request: IncomingMessage;
}

/** One answer of the REST services. */
export interface RestRoute {
  method: string;
  /** The pattern for the path, such as /^\/webservices\/api\/shops\/(?<id>\d+)$/. */
  path: RegExp;
  /** The answer's body. */
  answer(request: RestRequest): unknown;
}

/** Thrown by a route to answer with this status. The module repeats requests only from 500 on. */
export class RestFailure extends Error {
  constructor(readonly status: number) {
    super(`Answered with ${status}`);
  }
}
