import type { IncomingMessage } from 'node:http';
import { json } from 'node:stream/consumers';

export const readJson = async (request: IncomingMessage): Promise<Record<string, unknown>> =>
  (await json(request)) as Record<string, unknown>;
