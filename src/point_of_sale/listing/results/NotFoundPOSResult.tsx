import { Resources } from '@/i18n/Resources';
import { PosResult } from '@/point_of_sale/listing/results/PosResult';
import { ExclamationMark } from '@/ui/icons/IconsIndex';

export function NotFoundPOSResult() {
  return (
    <PosResult
      status="default"
      texts={[
        Resources.POS_LIST_RESULT_NOT_FOUND_NO_POS,
        Resources.POS_LIST_RESULT_EMPTY_SEARCH_NO_POS_TRY_OTHER_SEARCH,
      ]}
      Icon={ExclamationMark}
    />
  );
}
