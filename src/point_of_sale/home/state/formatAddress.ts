import type { PosDetailsRecord } from '@/database/schemas/posDetails';
import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';

type Address = Partial<
  Pick<
    PosDetailsRecord,
    'street' | 'number' | 'complement' | 'neighborhood' | 'cityName' | 'zipCode'
  >
>;

/** The address in one line, or `whenEmpty` when all of its fields are empty. */
export function formatAddress(
  { street, number, complement, neighborhood, cityName, zipCode }: Address,
  whenEmpty = i18n.t(Resources.PDV_SCREEN_NO_ADDRESS),
): string {
  const rest = [complement, neighborhood, cityName, zipCode]
    .filter(Boolean)
    .map((part) => ` - ${part}`)
    .join('');
  return `${street ?? ''}${number ? `, ${number}` : ''}${rest}` || whenEmpty;
}
