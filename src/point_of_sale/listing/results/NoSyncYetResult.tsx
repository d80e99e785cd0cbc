import { Resources } from '@/i18n/Resources';
import { PosResult } from '@/point_of_sale/listing/results/PosResult';
import { Store } from '@/ui/icons/IconsIndex';

export function NoSyncYetResult() {
  return (
    <PosResult
      status="default"
      texts={[
        Resources.POS_LIST_RESULT_NO_DATA_NO_POS_FOUND_HERE,
        Resources.POS_LIST_RESULT_NO_DATA_NO_SYNC_YET,
      ]}
      Icon={Store}
    />
  );
}
