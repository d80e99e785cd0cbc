import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { take } from 'rxjs';
import { auditSurveySyncErrorMessage } from '@/image_recognition/state/audit/logAudit';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import {
  useSyncStore,
  type SubscriptionHandle,
} from '@/image_recognition/state/stores/useSyncStore';
import { getClientManager } from '@/image_recognition/survey/graphql/getClientManager';

interface SubscriptionFailure<ExtraInfo> {
  message?: string;
  /** Why the subscription couldn't even start. */
  e?: unknown;
  extraInfo?: ExtraInfo;
}

interface SubscribeRequest<Data, Variables, ExtraInfo> {
  document: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  onData(event: { data?: Data; extraInfo?: ExtraInfo }): void;
  onError(failure: SubscriptionFailure<ExtraInfo>): void;
  /**
   * Called when the service has confirmed the subscription, also after each lost connection; no
   * later event is missed.
   */
  onAcknowledged?(): void;
  /** Handed back with each event and failure. */
  extraInfo?: ExtraInfo;
  unsubscribeOnFirstData?: boolean;
  /** Whether to wait for the first event without a time limit. */
  shouldSkipTimeout?: boolean;
  customTimeoutMs?: number;
}

/**
 * Listens to the recognition service. `useSyncStore` keeps the handle, too, to end all
 * subscriptions together.
 */
export async function subscribe<Data, Variables extends OperationVariables, ExtraInfo = undefined>({
  document,
  variables,
  onData,
  onError,
  onAcknowledged,
  extraInfo,
  unsubscribeOnFirstData = true,
  shouldSkipTimeout = false,
  customTimeoutMs,
}: SubscribeRequest<Data, Variables, ExtraInfo>): Promise<SubscriptionHandle | undefined> {
  try {
    const client = await getClientManager();
    const events = client.subscribe<Data>({
      query: document,
      variables,
      fetchPolicy: 'no-cache',
      context: { skipTimeout: shouldSkipTimeout, customTimeoutMs, onAcknowledged },
    });
    const handle = (unsubscribeOnFirstData ? events.pipe(take(1)) : events).subscribe((event) => {
      const { error } = event;
      // A spread doesn't copy an error's message.
      if (error) onError({ ...error, message: error.message, extraInfo });
      else onData({ ...event, extraInfo });
    });
    useSyncStore.getState().addSubscription(handle);
    return handle;
  } catch (error) {
    auditSurveySyncErrorMessage(`Error while subscribing to Graphql: ${stringifyForLog(error)}`);
    onError({ e: error, extraInfo });
    return undefined;
  }
}
