import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';

const DEFAULT_TIMEOUT_MS = 120_000;

/** Limits the wait for the first event of `onSurveyChanges`. */
export const subscriptionTimeoutLink = new ApolloLink((operation, forward) => {
  const { skipTimeout, customTimeoutMs: limit = DEFAULT_TIMEOUT_MS } = operation.getContext();
  const events = forward(operation);
  if (operation.operationName !== 'onSurveyChanges' || skipTimeout) return events;
  return events.pipe(
    timeout({
      first: limit,
      with: () =>
        throwError(() => new Error(`[onSurveyChanges] Request timed out after ${limit} ms`)),
    }),
  );
});
