import { isMoveUntold } from '@/image_recognition/results/edits/isMoveUntold';
import { NO_SPACE } from '@/image_recognition/results/edits/NO_SPACE';
import { recallSpace } from '@/image_recognition/results/edits/recallSpace';
import { rememberSpace } from '@/image_recognition/results/edits/rememberSpace';
import { batchCreateOrUpdateSurveyProducts } from '@/image_recognition/results/edits/surveyProducts';
import { trackMassEditPresenceConfirm } from '@/image_recognition/results/edits/trackMassEditPresenceConfirm';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { isFieldWritable } from '@/image_recognition/results/config/canEditField';
import { getProductChangeInputEntity } from '@/image_recognition/results/edits/getProductChangeInputEntity';
import { getPresenceFieldByLabel } from '@/image_recognition/results/presence/getPresenceField';
import { Tabs } from '@/image_recognition/state/enums/results';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { getTab } from '@/image_recognition/results/list/filterResultItems';
import { batchUpdateResultScreenList } from '@/image_recognition/results/list/resultScreenList';
import {
  resultScreenConfig,
  resultScreenList,
} from '@/image_recognition/state/signals/resultSignals';
import { now } from '@/services/dates/now';

const log = auditLog([LoggerModules.IR_EDITING_RESULTS, LoggerModules.IR_MASS_EDITING]);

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
  // While the shelf's flag is locked, the service keeps its own presence, and so does the item: a
  // later correction sees by that what it can take back.
  const isToldPresence = isFieldWritable('presenceShelf', resultScreenConfig.get());
  const updates = targets.map((target) => {
    const item = rememberSpace(target, {
      ...(isPresent ? putInPlace(target) : { ...target, ...NO_SPACE }),
      presence: isToldPresence ? isPresent : target.presence,
      status,
      lastUpdated,
    });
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

/** Puts a missing item back where it stood before a correction, or else in all places. */
function putInPlace(item: ResultItem): ResultItem {
  if (getTab(item) === Tabs.AVAILABLE) return item;
  const everywhere = { presenceShelf: true, presencePallet: true, presenceTotal: true };
  return recallSpace(item) ?? { ...item, ...everywhere };
}
