import { useCallback, useMemo } from 'react';
import { useHostAnswer } from '@/point_of_sale/home/state/useHostAnswer';
import type { AlertTag, AlertTagsMap } from '@/sellout/alerts/AlertTag';
import type { SelloutId } from '@/sellout/api/selloutRecords';
import { Survey } from '@/services/host/hostModules';
import { NativeEventType } from '@/services/host/NativeEventType';
import { useNativeFocusEffect } from '@/services/useNativeFocusEffect';
import { useEvent } from '@/ui/hooks/useEvent';

const NO_TAGS: AlertTag[] = [];

/** The product's alerts, and which of them the user still has to answer. */
export function useAlertTags(mirvoId?: SelloutId | null, alertTagsMap?: AlertTagsMap) {
  const tags = (mirvoId && alertTagsMap?.get(String(mirvoId))) || NO_TAGS;

  const ask = useCallback(
    async () =>
      tags.length > 0 ? Survey.filterPendingSurveys(tags.map((tag) => tag.mirvoId)) : undefined,
    [tags],
  );
  const { answer: pendingIds, reload } = useHostAnswer(ask, mirvoId);
  // An iPhone's app stays active while the host shows a survey.
  useEvent(NativeEventType.SUBMITTED_SURVEY_EVENT, reload);
  useNativeFocusEffect(reload);

  const pendingTags = useMemo(() => {
    const pending = new Set(pendingIds?.map(String));
    return tags.filter((tag) => pending.has(String(tag.mirvoId)));
  }, [tags, pendingIds]);
  // Before the host has answered once, each of them would pass for an answered one.
  return { tags: pendingIds ? tags : NO_TAGS, pendingTags };
}
