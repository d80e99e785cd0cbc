import { Resources } from '@/i18n/Resources';
import { PosResult } from '@/point_of_sale/listing/results/PosResult';

export function LoadingPOSResult() {
  return (
    <PosResult status="waiting" texts={[Resources.WAIT, Resources.POS_DETAILS_LOADING_INFO]} />
  );
}
