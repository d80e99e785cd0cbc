import { ApolloLink } from '@apollo/client';
import { defer, retry } from 'rxjs';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { parseNetworkErrorMessage } from '@/image_recognition/survey/graphql/parseNetworkErrorMessage';
import { delay } from '@/platform/delay';
import { network } from '@/platform/network/network';

const MAX_ATTEMPTS = 3;
const RETRY_DELAY_MS = 5_000;

/**
 * Tries a failed operation again while there is a network. Apollo's own link would also restart an
 * operation that was cancelled while the link was still deciding.
 */
export const retryLink = new ApolloLink((operation, forward) =>
  defer(() => forward(operation)).pipe(
    retry({
      delay: async (error: Error, attempt) => {
        if (!(await mayRetry(operation, error, attempt))) throw error;
        await delay(RETRY_DELAY_MS);
      },
    }),
  ),
);

async function mayRetry(
  { operationName, getContext }: ApolloLink.Operation,
  error: Error,
  attempt: number,
): Promise<boolean> {
  const log = (text: string) => auditLog(LoggerModules.IR_NETWORK)(`[${operationName}] ${text}`);
  const { foregroundAborted } = getContext();
  const { connected, internetReachable } = await network.getState();

  if (!connected || internetReachable === false) {
    log(`Retry aborted on attempt ${attempt}: No internet connection.`);
    return false;
  }
  if (error.name === 'AbortError' || error.message.includes('Aborted')) {
    if (foregroundAborted) {
      log(`Retry aborted on attempt ${attempt}: operation aborted by foreground.`);
      return false;
    }
    if (internetReachable) log('Retrying aborted operation with internet connection.');
  }

  log(`Retry attempt ${attempt} - Error: ${parseNetworkErrorMessage(error)}`);
  if (attempt < MAX_ATTEMPTS) return true;
  log(
    `Retry attempt ${attempt}: Max retry attempts reached (${MAX_ATTEMPTS}) or no error to retry.`,
  );
  return false;
}
