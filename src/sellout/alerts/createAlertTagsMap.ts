import { getCategoryIcon, getCategoryTitle } from '@/sellout/alerts/alertCategories';
import type { AlertTag, AlertTagsMap } from '@/sellout/alerts/AlertTag';
import type { AlertSurvey, PosSurveyAlert } from '@/sellout/api/selloutRecords';
import { Color } from '@/ui/theme/Color';

/** Only surveys that exist in the host can answer an alert. */
const CREATED = 'CREATED';

export function createAlertTagsMap(alerts: PosSurveyAlert[]): AlertTagsMap {
  const map = new Map<string, AlertTag[]>();
  for (const { productMirvoId, surveys } of alerts) {
    const created = surveys.filter(({ status }) => status === CREATED);
    if (created.length > 0) map.set(String(productMirvoId), created.map(toTag));
  }
  return map;
}

const toTag = ({ mirvoId, category }: AlertSurvey): AlertTag => ({
  // Read when it is drawn, in the language of that moment.
  get title() {
    return getCategoryTitle(category) ?? category;
  },
  mirvoId,
  category,
  icon: getCategoryIcon(category, 12, Color.ORANGE_PENDING),
});
