import { mapSubscriptionResponseToResult } from '@/image_recognition/results/loading/mapProcessResult';
import { NoResultError } from '@/image_recognition/results/loading/NoResultError';
import type { RecognitionResult } from '@/image_recognition/results/loading/RecognitionResult';
import type { ResultSubscription } from '@/image_recognition/results/loading/useResultSubscription';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { currentSurveyPk, irParams } from '@/image_recognition/state/signals/sessionSignals';
import type { SubscriptionHandle } from '@/image_recognition/state/stores/useSyncStore';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';
import { now } from '@/services/dates/now';

interface ResultWaitOptions {
  /** Settled once the result screens have their settings, which decide how prices are read. */
  configured: Promise<void>;
  startSubscription(request: ResultSubscription): Promise<SubscriptionHandle | undefined>;
  querySurveyProcessResult(item: SurveyItem, delayMs?: number): Promise<RecognitionResult>;
  /** Called with the first result. If it fails, a later result gets another try. */
  onResult(result: RecognitionResult, waitedMs?: number): Promise<void>;
  onFailure(): void;
}

const log = auditLog([LoggerModules.IR_EDITING_RESULTS]);
const hooksLog = auditLog([LoggerModules.IR_HOOKS]);

/**
 * Waits for the result of the open survey item. The result can arrive in several ways, but only the
 * first one counts: a second one would overwrite the promoter's corrections.
 */
export function createResultWait({
  configured,
  startSubscription,
  querySurveyProcessResult,
  onResult,
  onFailure,
}: ResultWaitOptions) {
  let isDone = false;
  let isHandingOver = false;
  let startedAt: number | undefined;
  let subscription: SubscriptionHandle | undefined;

  function end(): void {
    isDone = true;
    subscription?.unsubscribe();
  }

  async function handOver(readResult: () => RecognitionResult): Promise<void> {
    if (isDone || isHandingOver) return;
    isHandingOver = true;
    try {
      await onResult(readResult(), startedAt && now().getTime() - startedAt);
      end();
    } catch (error) {
      fail('Error on opening the result', error);
    }
    isHandingOver = false;
  }

  function fail(message: string, error: unknown): void {
    if (isDone) return;
    hooksLog.error(`${message} - ${stringifyForLog(error)}`);
    startedAt = undefined;
    onFailure();
  }

  async function listen(): Promise<void> {
    const item = getOpenItem();
    startedAt ??= now().getTime();
    try {
      await configured;
      if (isDone) return;
      log(`Starting result subscription with variables: ${stringifyForLog(item)}`);
      const handle = await startSubscription({
        ...item,
        onSuccess(message) {
          if (isDone) return;
          if (message.data?.onSurveyChanges?.surveyProcessResult) {
            void handOver(() => mapSubscriptionResponseToResult(message));
          } else {
            // This message is a verdict on photos, so the result is still to come.
            void listen();
          }
        },
        onError: (error) => fail('Error on result subscription', error),
        // The result may have been ready before the subscription began.
        onAcknowledged: () => void fetchEarlyResult(item),
      });
      if (isDone) handle?.unsubscribe();
      else subscription = handle;
    } catch (error) {
      fail('Error on start result subscription', error);
    }
  }

  async function fetchEarlyResult(item: SurveyItem): Promise<void> {
    try {
      const result = await querySurveyProcessResult(item);
      await handOver(() => result);
    } catch (error) {
      if (!(error instanceof NoResultError)) fail('Error on fetch result', error);
    }
  }

  async function fetchResult(delayMs?: number): Promise<void> {
    const item = getOpenItem();
    log(`Fetching survey process result with variables: ${stringifyForLog(item)}`);
    startedAt = now().getTime();
    try {
      await configured;
      const result = await querySurveyProcessResult(item, delayMs);
      await handOver(() => result);
    } catch (error) {
      fail('Error on fetch result', error);
    }
  }

  return { listen, fetchResult, end };
}

const getOpenItem = (): SurveyItem => {
  const params = irParams.get();
  return {
    surveyPk: currentSurveyPk.get() ?? '',
    itemId: params?.groupId,
    itemType: params?.groupTypeText ?? '',
  };
};
