import { Realm } from '@/database/Realm';
import { realmConfig } from '@/database/realmConfig';
import { openSqlite } from '@/platform/storage/sqlite';

import { compare } from './compare';
import { createShops } from './createShops';
import { openFloor } from './openFloor';

const INDEXED = ['name', 'typeId', 'profileId', 'bannerId', 'chainId', 'cityName', 'regionalId'];

export async function run() {
  const shops = createShops(30_000);
  const rows = shops.map((record) =>
    Object.values(record).map((value) => (Array.isArray(value) ? JSON.stringify(value) : value)),
  );
  const realm = new Realm(await openSqlite(), realmConfig);
  const { database, insert } = await openFloor(Object.keys(shops[0]), INDEXED);

  compare({
    name: 'store-30000-shops',
    limit: 1.5,
    rounds: 12,
    ours: () =>
      realm.write(() => {
        realm.deleteAll('POS_DETAILS');
        for (const record of shops) realm.create('POS_DETAILS', record, 'all');
      }),
    floor: () => {
      database.run('BEGIN');
      database.run('DELETE FROM shops');
      for (const row of rows) insert.run(row);
      database.run('COMMIT');
    },
  });

  await realm.optimize('POS_DETAILS');
  database.run('ANALYZE');

  const firstRows = (query: string) => {
    const statement = database.prepare(`${query} LIMIT 50`);
    return () => {
      const found: unknown[] = [];
      while (statement.step()) found.push(statement.getAsObject());
      statement.reset();
      return found;
    };
  };
  const stored = realm.objects('POS_DETAILS');
  const queries = [
    {
      name: 'first-50-of-a-filter',
      ours: () => stored.filtered('(typeId IN {3, 5}) AND (bannerId IN {12})').slice(0, 50),
      floor: firstRows('SELECT * FROM shops WHERE typeId IN (3, 5) AND bannerId IN (12)'),
    },
    {
      name: 'first-50-of-a-sort',
      ours: () => stored.sorted('name').slice(0, 50),
      floor: firstRows('SELECT * FROM shops ORDER BY name'),
    },
    {
      name: 'first-50-of-a-filter-in-order',
      ours: () =>
        stored.filtered('(typeId IN {3, 5}) AND (bannerId IN {12})').sorted('name').slice(0, 50),
      floor: firstRows(
        'SELECT * FROM shops WHERE typeId IN (3, 5) AND bannerId IN (12) ORDER BY name',
      ),
    },
    {
      name: 'first-50-of-a-name-search',
      ours: () => stored.filtered('name CONTAINS[c] $0', 'central 29').slice(0, 50),
      floor: firstRows("SELECT * FROM shops WHERE name LIKE '%central 29%'"),
    },
    {
      name: 'first-50-of-an-accented-name-search',
      ours: () => stored.filtered('name CONTAINS[c] $0', 'são joão 29').slice(0, 50),
      floor: firstRows("SELECT * FROM shops WHERE name LIKE '%são joão 29%'"),
    },
  ];
  for (const query of queries) compare({ ...query, limit: 2, rounds: 40 });
}
