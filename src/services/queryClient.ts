import { onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { AxiosError, isAxiosError } from 'axios';
import { ZodError } from 'zod';
import { network } from '@/platform/network/network';
import { auditUnreadable } from '@/services/rest/auditUnreadable';
import { InvalidRequestException, RefreshTokenException } from '@/services/rest/refreshRefusals';

// The library itself knows only a browser's network state. Back online, it repeats failed queries.
onlineManager.setEventListener((setOnline) =>
  network.observe(({ internetReachable }) => setOnline(internetReachable !== false)),
);

/** Lives as long as the process: fetched data are still there when the module opens again. */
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
 * A repetition can help after a time-out or a failure of the host. The HTTP client has already
 * repeated all other requests that are worth it.
 */
function canPass(error: Error): boolean {
  if (isAxiosError(error)) return error.code === AxiosError.ECONNABORTED;
  return ![ZodError, RefreshTokenException, InvalidRequestException].some(
    (refusal) => error instanceof refusal,
  );
}
