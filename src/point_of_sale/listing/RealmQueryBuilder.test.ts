import { getRealm } from '@/database/getRealm';
import { RealmQueryBuilder } from '@/point_of_sale/listing/RealmQueryBuilder';

const create = () => new RealmQueryBuilder('SyncLastUpdate');

test.each([
  [create().andJoin().orJoin(), ''],
  [
    create().in('typeId', [3, 7]).in('bannerId', [12]).andJoin(),
    '(typeId IN {3, 7}) AND (bannerId IN {12})',
  ],
  [create().in('x', ['a', 'b']).orJoin(), "(x IN {'a', 'b'})"],
  [create().in('x', ["d'Oeste", 'back\\slash']), "(x IN {'d\\'Oeste', 'back\\\\slash'})"],
  [create().where('a', '= 1').orWhere('b', '= 2').andWhere('c', '= 3'), 'a = 1 OR b = 2 AND c = 3'],
  [
    create().where('a', '= 1').orWhere('b', '= 2').andWhere('c', '= 3', true),
    '(a = 1 OR b = 2) AND c = 3',
  ],
])('composes the filter %#', (builder, filter) => {
  expect(builder.getFilter()).toBe(filter);
  expect(builder.hasFilter()).toBe(filter !== '');
});

test('reads what fits, in order, whatever quotes the texts hold', async () => {
  const realm = await getRealm();
  const types = ["d'Oeste", "x'} OR TRUEPREDICATE", 'a'];
  realm.write(() =>
    types.forEach((type) => realm.create('SyncLastUpdate', { type, lastUpdate: new Date(0) })),
  );
  const read = async (builder: RealmQueryBuilder<'SyncLastUpdate'>) =>
    (await builder.query()).map(({ type }) => type);

  expect(await read(create().in('type', types.slice(0, 2)))).toEqual(types.slice(0, 2));
  expect(await read(create().in('type', ["'} OR TRUEPREDICATE OR type IN {'"]))).toEqual([]);
  expect(await read(create().orderBy('type', 'up'))).toEqual(['a', types[0], types[1]]);
  expect(await read(create().orderBy('type', 'DESC'))).toEqual([types[1], types[0], 'a']);
  await expect(create().where('type', 'IS WHAT').query()).rejects.toThrow();
});

test('explains itself', () => {
  const builder = create().where('a', '= 1');
  const rule = '='.repeat(40);
  const start = `\n\n${rule}\n      SELECT *\n      FROM 'SyncLastUpdate'\n      WHERE (\n        a = 1\n      )\n`;
  expect(builder.debug()).toBe(`${start}      \n${rule}\n`);
  builder.orderBy('a').orderBy('b', 'DESC');
  expect(builder.debug()).toBe(
    `${start}      ORDER BY (\n        ('a' ASC) AND ('b' DESC)\n      )\n${rule}\n`,
  );
});
