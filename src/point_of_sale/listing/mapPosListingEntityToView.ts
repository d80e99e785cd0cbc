import type { PosDetailsRecord } from '@/database/schemas/posDetails';

/** One row of the list. */
export interface PosListingItem {
  id: number;
  title: string;
  address?: string;
}

type ShownFields = Pick<
  PosDetailsRecord,
  'id' | 'name' | 'street' | 'number' | 'complement' | 'neighborhood' | 'cityName' | 'zipCode'
>;

export const mapPosListingEntityToView = (shop: ShownFields): PosListingItem => ({
  id: shop.id,
  title: shop.name,
  address: composeAddress(shop),
});

function composeAddress(shop: ShownFields): string | undefined {
  if (!shop.street) return undefined;
  const { number, complement, neighborhood, cityName, zipCode } = shop;
  const parts = [
    [', ', number],
    [', ', complement],
    ['- ', neighborhood],
    [', ', cityName],
    [', ', zipCode],
  ];
  return parts.reduce(
    (address, [separator, part]) => (part ? `${address}${separator}${part}` : address),
    shop.street,
  );
}
