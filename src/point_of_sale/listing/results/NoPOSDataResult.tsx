import { Resources } from '@/i18n/Resources';
import { PosResult } from '@/point_of_sale/listing/results/PosResult';
import { Store } from '@/ui/icons/IconsIndex';

export function NoPOSDataResult() {
  return (
    <PosResult
      status="default"
      texts={[
        Resources.POS_LIST_RESULT_NO_DATA_NO_POS_FOUND_HERE,
        Resources.POS_LIST_RESULT_NO_DATA_CHECK_POS_WITH_BKO,
      ]}
      Icon={Store}
    />
  );
}
