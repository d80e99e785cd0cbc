import { getCategoryIcon, getCategoryTitle } from '@/sellout/alerts/alertCategories';
import type { AlertTag, AlertTagsMap } from '@/sellout/alerts/AlertTag';
import type { AlertSurvey, PosSurveyAlert } from '@/sellout/api/selloutRecords';
import { Color } from '@/ui/theme/Color';

/** The status of a survey that exists in the host: only such a survey can answer an alert. */
const CREATED = 'CREATED';

export function createAlertTagsMap(alerts: PosSurveyAlert[]): AlertTagsMap {
  const map = new Map<string, AlertTag[]>();
  for (const { productMirvoId, surveys } of alerts) {
    const tags = surveys.flatMap(toTags);
    if (productMirvoId != null && tags.length > 0) map.set(String(productMirvoId), tags);
  }
  return map;
}

function toTags({ mirvoId, status, category }: AlertSurvey): AlertTag[] {
  if (status !== CREATED || mirvoId == null) return [];
  const tag: AlertTag = {
    // Translated only when it is drawn, so that the title follows the app's language.
    get title() {
      return getCategoryTitle(category) ?? category;
    },
    mirvoId,
    category,
    icon: getCategoryIcon(category, 12, Color.ORANGE_PENDING),
  };
  return [tag];
}
