import { useWatch } from 'react-hook-form';
import { useSizeGroups } from '@/image_recognition/results/details/form/useSizeGroups';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { PALLET, SHELF, TOTAL } from '@/image_recognition/results/details/size/sizeGroups';
import { getPresenceFieldByLabel } from '@/image_recognition/state/results/presence/getPresenceField';
import type { PresenceOption } from '@/image_recognition/state/results/presence/PresenceOption';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';

/** The chosen presence. Changing it also fills in or clears where the product stands. */
export function usePresenceField(item: ResultItem) {
  const status = useWatch<ResultFormValues, 'status'>({ name: 'status' });
  const { presenceFields } = useSignal(resultScreenConfig);
  const groups = useSizeGroups(item);

  function onChangePresenceField({ isPresent }: PresenceOption) {
    const editable = [SHELF, PALLET, TOTAL].filter(groups.canEditPresence);
    if (!isPresent) {
      editable.forEach((group) => groups.setPresence(group, false));
      [SHELF, PALLET, TOTAL].forEach(groups.clear);
      return;
    }

    const { facing, facingPallet, facingTotal } = item;
    const counts = new Map([
      [SHELF, facing],
      [PALLET, facingPallet],
      [TOTAL, facingTotal],
    ]);
    for (const group of editable) {
      if (!counts.get(group)) continue;
      groups.setPresence(group, true);
      groups.restore(group);
    }
    // Only products on a shelf or a pallet appear in the list as available.
    if (!facing && !facingPallet) groups.setPresence(SHELF, true);
    if (facingTotal === 0 && groups.canEditPresence(TOTAL)) groups.setPresence(TOTAL, true);
  }

  return {
    presenceValue: getPresenceFieldByLabel(status),
    customOptions: presenceFields,
    onChangePresenceField,
  };
}
