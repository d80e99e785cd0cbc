import { isMoveUntold } from '@/image_recognition/results/edits/isMoveUntold';
import { NO_SPACE } from '@/image_recognition/results/edits/NO_SPACE';
import { batchCreateOrUpdateSurveyProducts } from '@/image_recognition/results/edits/surveyProducts';
import { trackMassEditPresenceConfirm } from '@/image_recognition/results/edits/trackMassEditPresenceConfirm';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { getProductChangeInputEntity } from '@/image_recognition/state/results/edits/getProductChangeInputEntity';
import { getPresenceFieldByLabel } from '@/image_recognition/state/results/presence/getPresenceField';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { batchUpdateResultScreenList } from '@/image_recognition/state/results/resultScreenList';
import { resultScreenList } from '@/image_recognition/state/signals/resultSignals';
import { now } from '@/services/dates/now';

const log = auditLog([LoggerModules.IR_EDITING_RESULTS, LoggerModules.IR_MASS_EDITING]);

const PRESENT: Partial<ResultItem> = {
  presence: true,
  presenceShelf: true,
  presencePallet: true,
  presenceTotal: true,
};
const ABSENT: Partial<ResultItem> = { ...NO_SPACE, presence: false };

/** Sets one presence option for all selected products. Answers false if that couldn't be stored. */
export async function updateProductStatus(
  presenceValue: string,
  selectedEans: readonly string[],
  surveyId?: string,
): Promise<boolean> {
  const { value: status, isPresent } = getPresenceFieldByLabel(presenceValue);
  const selected = new Set(selectedEans);
  const targets = resultScreenList.get().filter(({ ean }) => ean && selected.has(ean));
  if (targets.length === 0) {
    log.info('No results found to update with the new status.');
    return false;
  }

  const lastUpdated = now().getTime();
  const updates = targets.map((target) => {
    const item = { ...target, ...(isPresent ? PRESENT : ABSENT), status, lastUpdated };
    return { item, changes: getProductChangeInputEntity(target, item) };
  });
  const changes = updates.map((update) => update.changes);
  const isUntold = updates.some(({ item }, index) =>
    isMoveUntold(targets[index], item, changes[index]),
  );
  if (isUntold || !(await batchCreateOrUpdateSurveyProducts(changes, surveyId))) return false;

  await batchUpdateResultScreenList(updates.map(({ item }) => item));
  trackMassEditPresenceConfirm({ selectedResultItems: targets, updatedResultItems: updates });
  return true;
}
