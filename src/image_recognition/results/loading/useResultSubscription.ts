import {
  onSurveyChangesDocument,
  type SurveyChange,
} from '@/image_recognition/survey/graphql/documents/onSurveyChangesDocument';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';
import { subscribe } from '@/image_recognition/survey/graphql/subscribe';

const TIME_LIMIT_MS = 60_000;

export interface ResultSubscription extends SurveyItem {
  onSuccess(message: { data?: { onSurveyChanges?: SurveyChange | null } }): void;
  onError(error: object): void;
  onAcknowledged?(): void;
}

/** Subscribes to the next message about the survey item. */
const startSubscription = ({
  surveyPk,
  itemId,
  itemType,
  onSuccess,
  onError,
  onAcknowledged,
}: ResultSubscription) =>
  subscribe({
    document: onSurveyChangesDocument,
    variables: { surveyPk, itemId, itemType },
    onData: onSuccess,
    onError,
    onAcknowledged,
    customTimeoutMs: TIME_LIMIT_MS,
  });

const operations = { startSubscription };

export const useResultSubscription = () => operations;
