import { useFormContext } from 'react-hook-form';
import { useSizeGroups } from '@/image_recognition/results/details/form/useSizeGroups';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import {
  getOtherPlace,
  TOTAL,
  type SizeGroup,
} from '@/image_recognition/results/details/size/sizeGroups';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

/** An available product stands on a shelf or a pallet, so unchecking one checks the other. */
export function useChangePresenceCheckbox(item: ResultItem) {
  const { getValues } = useFormContext<ResultFormValues>();
  const groups = useSizeGroups(item);

  function onChangePresenceCheckbox(group: SizeGroup, isChecked: boolean) {
    const unknown = group === TOTAL ? 0 : null;
    if (isChecked) groups.restore(group, unknown);
    else groups.clear(group);
    if (isChecked || group === TOTAL) return;

    const other = getOtherPlace(group);
    if (getValues(other.presence)) return;
    groups.setPresence(other, true);
    groups.restore(other);
  }
  return { onChangePresenceCheckbox };
}
