import { Resources } from '@/i18n/Resources';
import { PosResult } from '@/point_of_sale/listing/results/PosResult';
import { Close } from '@/ui/icons/IconsIndex';

export function POSErrorResult() {
  return (
    <PosResult
      status="error"
      texts={[Resources.APPLICATION_UNEXPECTED_ERROR, Resources.CONTACT_SUPPORT_TEAM]}
      Icon={Close}
    />
  );
}
