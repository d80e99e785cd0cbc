import { DEFAULT_CONN_TIMEOUT } from '@/image_recognition/survey/upload/uploadLimits';

/** Makes a controller that aborts when the time is up or the parent aborts. */
export function newAbortController(
  timeoutMs = DEFAULT_CONN_TIMEOUT,
  parent?: AbortSignal,
): AbortController {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, timeoutMs);
  parent?.addEventListener('abort', abort);
  controller.signal.addEventListener('abort', () => {
    clearTimeout(timer);
    parent?.removeEventListener('abort', abort);
  });
  return controller;
}
