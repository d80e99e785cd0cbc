import { DEFAULT_CONN_TIMEOUT } from '@/image_recognition/survey/upload/uploadLimits';

/** Aborts by itself when the time is up or when the parent does; once aborted it holds on to neither. */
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
