import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors';
import { isOutageStatus, noteOutage } from '@/image_recognition/state/foreground/outages';

/** Notes an outage if the operation failed for one; a refusal by the service is none. */
export function noteIfOutage(error: unknown): void {
  if (CombinedGraphQLErrors.is(error)) return;
  const hasStatus = ServerError.is(error) || ServerParseError.is(error);
  if (!hasStatus || isOutageStatus(error.statusCode)) noteOutage();
}
