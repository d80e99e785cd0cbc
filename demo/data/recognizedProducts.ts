import type { Product } from '@/image_recognition/survey/graphql/documents/PRODUCT_FIELDS';

const brands = {
  pomar: { brandId: '1', brandName: 'Pomar', own: true },
  serra: { brandId: '2', brandName: 'Serra Clara', own: true },
  citra: { brandId: '3', brandName: 'Citra', own: false },
  nebbia: { brandId: '4', brandName: 'Nebbia', own: false },
};
const categories = {
  juice: { categoryId: '10', categoryName: 'Juices', lineId: '100', lineName: 'Ready to drink' },
  water: { categoryId: '20', categoryName: 'Waters', lineId: '200', lineName: 'Mineral water' },
};

/** The space that a product takes up on the shelf or on pallets. */
interface Space {
  facing: number;
  linear: number;
  cm: number;
}

const nothing: Space = { facing: 0, linear: 0, cm: 0 };

type Details = Pick<Product, 'ean' | 'name' | 'assortmentStatus' | 'prices' | 'type'> &
  (typeof brands)[keyof typeof brands] &
  (typeof categories)[keyof typeof categories] & { shelf: Space; pallet?: Space };

const toProduct = ({ shelf, pallet = nothing, prices = [], ...details }: Details): Product => ({
  type: 'PRODUCT',
  ...details,
  superCategoryId: '1',
  superCategoryName: 'Drinks',
  price: prices?.[0] ?? null,
  prices,
  presence: shelf.facing + pallet.facing > 0,
  presenceShelf: shelf.facing > 0,
  facing: shelf.facing,
  facingLinear: shelf.linear,
  facingCm: shelf.cm,
  presencePallet: pallet.facing > 0,
  facingPallet: pallet.facing,
  facingLinearPallet: pallet.linear,
  facingCmPallet: pallet.cm,
  presenceTotal: shelf.facing + pallet.facing > 0,
  facingTotal: shelf.facing + pallet.facing,
  facingLinearTotal: shelf.linear + pallet.linear,
  facingCmTotal: shelf.cm + pallet.cm,
});

/** The products that the stand-in recognition service finds on every photo. */
export const recognizedProducts: Product[] = [
  {
    ean: '7891000100103',
    name: 'Orange juice 1 l',
    ...brands.pomar,
    ...categories.juice,
    assortmentStatus: 'MANDATORY',
    prices: [9.49, 7.99],
    shelf: { facing: 6, linear: 3, cm: 27 },
    pallet: { facing: 12, linear: 4, cm: 36 },
  },
  {
    ean: '7891000100110',
    name: 'Grape juice 1 l',
    ...brands.pomar,
    ...categories.juice,
    assortmentStatus: 'MANDATORY',
    prices: [9.99],
    shelf: { facing: 4, linear: 2, cm: 18 },
  },
  {
    // This product is missing on the shelf, so the promoter has to look for it.
    ean: '7891000100127',
    name: 'Apple juice 200 ml',
    ...brands.pomar,
    ...categories.juice,
    assortmentStatus: 'MANDATORY',
    shelf: nothing,
  },
  {
    ean: '7891000200100',
    name: 'Still water 500 ml',
    ...brands.serra,
    ...categories.water,
    assortmentStatus: 'OPTIONAL',
    prices: [2.29],
    shelf: { facing: 10, linear: 5, cm: 32.5 },
  },
  {
    ean: '7891000200117',
    name: 'Sparkling water 500 ml',
    ...brands.serra,
    ...categories.water,
    assortmentStatus: 'OUT_OF_ASSORTMENT',
    shelf: { facing: 2, linear: 2, cm: 13 },
  },
  {
    ean: '7892000300104',
    name: 'Citra juices',
    ...brands.citra,
    ...categories.juice,
    assortmentStatus: 'OPTIONAL',
    type: 'GROUPING',
    shelf: { facing: 8, linear: 4, cm: 36 },
  },
  {
    ean: '7892000300111',
    name: 'Citra orange nectar with calcium and vitamin D, family size 2 l',
    ...brands.citra,
    ...categories.juice,
    assortmentStatus: 'OUT_OF_ASSORTMENT',
    prices: [12.9, 11.49, 9.99],
    shelf: { facing: 3, linear: 3, cm: 31.5 },
  },
  {
    // This product stands only on a pallet.
    ean: '7893000400100',
    name: 'Nebbia still water 1.5 l',
    ...brands.nebbia,
    ...categories.water,
    assortmentStatus: 'OPTIONAL',
    prices: [3.19],
    shelf: nothing,
    pallet: { facing: 24, linear: 6, cm: 60 },
  },
  {
    ean: '7891000200124',
    name: 'Still water 5 l',
    ...brands.serra,
    ...categories.water,
    assortmentStatus: 'MANDATORY',
    shelf: nothing,
  },
  {
    ean: '7893000400117',
    name: 'Nebbia sparkling water 1 l',
    ...brands.nebbia,
    ...categories.water,
    assortmentStatus: 'OUT_OF_ASSORTMENT',
    shelf: nothing,
  },
].map(toProduct);
