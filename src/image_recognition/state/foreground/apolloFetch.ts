import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { setForegroundAborted } from '@/image_recognition/state/foreground/foregroundAborted';
import { network } from '@/platform/network/network';

const REQUEST_LIMIT_MS = 30_000;

const inFlight = new Set<AbortController>();
let abortions = 0;

/**
 * A `fetch` that gives up after 30 seconds or when the internet can't be reached any more, and that
 * `abortAllRequests` ends.
 */
export async function apolloFetch(
  address: RequestInfo | URL,
  options?: RequestInit,
): Promise<Response> {
  const controller = new AbortController();
  const { signal } = controller;
  const cancellation = failOnAbort(signal);
  inFlight.add(controller);
  const timer = setTimeout(() => controller.abort(), REQUEST_LIMIT_MS);
  const stopObserving = network.observe(({ internetReachable }) => {
    if (internetReachable === false) controller.abort();
  });

  try {
    return await Promise.race([cancellation, fetchWhole(address, { ...options, signal })]);
  } catch (error) {
    if (signal.aborted && !inFlight.has(controller)) setForegroundAborted(error);
    throw error;
  } finally {
    clearTimeout(timer);
    stopObserving();
    inFlight.delete(controller);
  }
}

/** The phones' `fetch` answers with the headers; a body that never ends would escape the limit. */
async function fetchWhole(address: RequestInfo | URL, options: RequestInit): Promise<Response> {
  const response = await fetch(address, options);
  const body = await response.text();
  const { status, statusText, headers } = response;
  return new Response(body || null, { status, statusText, headers });
}

/** The phones' `fetch` names a cancelled request differently on each system, or never ends it. */
const failOnAbort = (signal: AbortSignal): Promise<never> =>
  new Promise((_, reject) => {
    signal.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
  });

/** Cancels every running request; their failures carry the mark of `getForegroundAborted`. */
export function abortAllRequests(): void {
  const controllers = [...inFlight];
  auditLog(LoggerModules.IR_APOLLO_CLIENT).info(`Aborting all requests - ${controllers.length}`);
  abortions++;
  inFlight.clear();
  try {
    controllers.forEach((controller) => controller.abort());
  } catch (error) {
    auditLog(LoggerModules.IR_APOLLO_CLIENT).error(`Error aborting requests - ${error}`);
  }
}

/** How often all requests were cancelled: a longer work can tell whether it happened meanwhile. */
export const countAbortions = (): number => abortions;
