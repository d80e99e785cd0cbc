import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ErrorLink } from '@apollo/client/link/error';
import { getForegroundAborted } from '@/image_recognition/state/foreground/foregroundAborted';
import { safeJsonStringify } from '@/platform/json';
import { runInDevMode } from '@/services/runInDevMode';

/** Tells `retryLink` whether the operation was cancelled on purpose. */
export const errorLink = new ErrorLink(({ error, operation }) => {
  operation.setContext({ foregroundAborted: getForegroundAborted(error) });
  runInDevMode(() => {
    const [kind, text] = CombinedGraphQLErrors.is(error)
      ? ['graphQLErrors', safeJsonStringify(error.errors)]
      : ['NetworkError', error.message];
    // eslint-disable-next-line no-console
    console.log(`[${operation.operationName}] ${kind}`, text);
  });
});
