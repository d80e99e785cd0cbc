import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { setForegroundAborted } from '@/image_recognition/state/foreground/foregroundAborted';
import { network } from '@/platform/network/network';

const REQUEST_LIMIT_MS = 30_000;

const inFlight = new Set<AbortController>();
let abortions = 0;

/**
 * A `fetch` that gives up after 30 seconds or when the internet is out of reach, and that
 * `abortAllRequests` can cancel.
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

/**
 * Reads the whole body, too: the phones' `fetch` ends with the headers, so the time limit would
 * miss a body that never ends.
 */
async function fetchWhole(address: RequestInfo | URL, options: RequestInit): Promise<Response> {
  const response = await fetch(address, options);
  const body = await response.text();
  const { status, statusText, headers } = response;
  return new Response(body || null, { status, statusText, headers });
}

/**
 * Fails as soon as the request is cancelled. The phones' own `fetch` may not end then, and its
 * error has another name on each system.
 */
const failOnAbort = (signal: AbortSignal): Promise<never> =>
  new Promise((_, reject) => {
    signal.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
  });

/** Cancels every running request; `getForegroundAborted` recognises their failures. */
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

/**
 * How often all requests were cancelled. Compare two counts to see whether it happened in between.
 */
export const countAbortions = (): number => abortions;
