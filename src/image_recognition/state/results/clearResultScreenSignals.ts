import { Tabs } from '@/image_recognition/state/enums/results';
import { defaultResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { defaultResultScreenFilter } from '@/image_recognition/state/results/ResultScreenFilter';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import * as signals from '@/image_recognition/state/signals/resultSignals';

/** Resets the results when image recognition closes; the remote flags stay. */
export function clearResultScreenSignals(): void {
  onNextTick(() => {
    signals.resultScreenConfig.set(defaultResultScreenConfig);
    signals.resultScreenFilters.set(defaultResultScreenFilter);
    signals.temporaryResultScreenFilters.set(defaultResultScreenFilter);
    signals.resultScreenImages.set([]);
    signals.resultScreenList.set([]);
    signals.resultScreenCategoriesList.set([]);
    signals.resultScreenGroupedList.set([]);
    signals.resultScreenActiveTab.set(Tabs.AVAILABLE);
    signals.isMassEditing.set(false);
    signals.massEditingSelectedProducts.set([]);
    signals.resultScreenEditedWithMassEdit.set(false);
  });
}
