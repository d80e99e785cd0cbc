import type { PosDetailsRecord } from '@/database/schemas/posDetails';

/** One row of the list. */
export interface PosListingItem {
  id: number;
  title: string;
  address?: string;
}

/** The stored fields from which a row is made. */
export const ROW_FIELDS = [
  'id',
  'name',
  'street',
  'number',
  'complement',
  'neighborhood',
  'cityName',
  'zipCode',
] as const;

type RowFields = Pick<PosDetailsRecord, (typeof ROW_FIELDS)[number]>;

export const mapPosListingEntityToView = (shop: RowFields): PosListingItem => ({
  id: shop.id,
  title: shop.name,
  address: composeAddress(shop),
});

function composeAddress(shop: RowFields): string | undefined {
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
