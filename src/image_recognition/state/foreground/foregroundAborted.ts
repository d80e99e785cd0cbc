const abortedFailures = new WeakSet<object>();

/** Marks the failure of a request that was cancelled on purpose and must not be sent again. */
export function setForegroundAborted(failure: unknown): void {
  if (isObject(failure)) abortedFailures.add(failure);
}

export const getForegroundAborted = (failure: unknown): boolean =>
  isObject(failure) && abortedFailures.has(failure);

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
