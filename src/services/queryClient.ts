import { onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { AxiosError, isAxiosError } from 'axios';
import { ZodError } from 'zod';
import { network } from '@/platform/network/network';
import { auditUnreadable } from '@/services/rest/auditUnreadable';
import { InvalidRequestException, RefreshTokenException } from '@/services/rest/refreshRefusals';

// The library knows only a browser's network. What failed without one is asked for again with it.
onlineManager.setEventListener((setOnline) =>
  network.observe(({ internetReachable }) => setOnline(internetReachable !== false)),
);

/** Lives as long as the process: what a server answered survives from one opening to the next. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError: (error, { queryKey: [name] }) => {
      if (error instanceof ZodError) auditUnreadable(`the answer of ${name}`, error);
    },
  }),
  defaultOptions: {
    queries: { retry: (failures, error) => failures === 0 && canPass(error) },
  },
});

/**
 * Asking again can help after a time-out or a failure of the host. All other requests that are worth
 * it have been repeated by the HTTP client.
 */
function canPass(error: Error): boolean {
  if (isAxiosError(error)) return error.code === AxiosError.ECONNABORTED;
  return ![ZodError, RefreshTokenException, InvalidRequestException].some(
    (refusal) => error instanceof refusal,
  );
}
