import { mixProducts, mixProductsConfig } from '@/sellout/api/selloutRecords';
import { getCardRows } from '@/sellout/cards/getCardRows';
import { GroupBy, groupProducts } from '@/sellout/groupBy/groupProducts';

const products = mixProducts.parse([
  { id: 1, brand: 'B', mirvoId: 91 },
  { id: 2, brand: 'A', mirvoId: 92 },
  { id: 3, brand: 'B', mirvoId: 93 },
  { id: 4, mirvoId: 94 },
]);
const describeGroups = (groupBy?: GroupBy) =>
  groupProducts({ groupBy, products }).map((group) => [
    group.title,
    group.products.map(({ id }) => id),
  ]);

test('groups and their products keep the order of the products', () => {
  expect(describeGroups(GroupBy.BRAND)).toEqual([
    ['B', [1, 3]],
    ['A', [2]],
    [undefined, [4]],
  ]);
  expect(describeGroups()).toEqual([['', [1, 2, 3, 4]]]);
});

test('the configured figures come first, all others follow in their order', () => {
  const [product] = mixProducts.parse([
    {
      id: 1,
      information: ['Sales', 'Price', 'Stock', 'Margin'].map((name) => ({ infoDescription: name })),
    },
  ]);
  const config = mixProductsConfig.parse({ columnsTable: ['Stock', 'Rupture', 'Sales'] });
  const [group] = groupProducts({ products: [product], config });
  expect(group.products[0].information.map(({ infoDescription }) => infoDescription)).toEqual([
    'Stock',
    'Sales',
    'Price',
    'Margin',
  ]);
  expect(product.information[0].infoDescription).toBe('Sales');
});

test('groups without alerts lose their heading, and the others are counted throughout', () => {
  const rows = getCardRows({
    groupedData: groupProducts({ groupBy: GroupBy.BRAND, products }),
    isGrouped: true,
    isFilterByOnlyAlert: true,
    alertTagsMap: new Map(['91', '93', '94'].map((id) => [id, []])),
  });
  expect(rows.map((row) => (row.product ? [row.product.id, row.index] : row.title))).toEqual([
    'B',
    [1, 0],
    [3, 1],
    [4, 2],
  ]);
});
