import initSqlJs from 'sql.js/dist/sql-wasm-inline.js';

import { Realm } from '@/database/Realm';
import { realmConfig } from '@/database/realmConfig';
import type { PosDetailsRecord } from '@/database/schemas/posDetails';
import { openSqlite } from '@/platform/sqlite';

import { compare } from './compare';

const SHOPS = 30_000;
const NAMES = ['Mercado São João', 'SUPERMERCADO CENTRAL', 'Água Viva', 'Padaria Real', 'Empório'];

const shop = (id: number): PosDetailsRecord => ({
  id,
  code: `C${id}`,
  name: `${NAMES[id % NAMES.length]} ${(id * 7919) % SHOPS}`,
  registrationNumber: `12.345.678/0001-${id % 100}`,
  companyName: `Comercial ${id} Ltda`,
  phone: '+55 11 5555-0000',
  revenue: id * 1.5,
  comercialName: `Loja ${id}`,
  bannerId: id % 40,
  bannerName: `Bandeira ${id % 40}`,
  chainId: id % 90,
  chainName: `Rede ${id % 90}`,
  chainCode: `R${id % 90}`,
  channelId: id % 5,
  channelName: `Canal ${id % 5}`,
  typeId: id % 7,
  typeName: `Tipo ${id % 7}`,
  profileId: id % 9,
  profileName: `Perfil ${id % 9}`,
  regionalId: id % 12,
  regionalName: `Regional ${id % 12}`,
  macroRegionalId: id % 4,
  macroRegionalName: `Macro ${id % 4}`,
  cityId: id % 300,
  cityName: `Cidade ${id % 300}`,
  neighborhood: 'Centro',
  zipCode: '01000-000',
  street: `Rua ${id % 1000}`,
  number: `${id % 500}`,
  complement: null,
  latitude: -23.5 + id / 1e5,
  longitude: -46.6 - id / 1e5,
  customFieldList: [{ id: 1, name: 'Nome PDV', value: 'ALIMENTAR', visibleOnMobile: true }],
});

/** The floor: the same driver with a hand-written table, its columns and indexes as ours. */
async function openFloor(columns: string[]) {
  const { Database } = await initSqlJs();
  const database = new Database();
  database.run(
    `CREATE TABLE shops (${columns.join(', ').replace('id', 'id INTEGER PRIMARY KEY')})`,
  );
  for (const column of 'name typeId profileId bannerId chainId cityId regionalId'.split(' ')) {
    database.run(`CREATE INDEX by_${column} ON shops (${column})`);
  }
  const insert = database.prepare(`INSERT INTO shops VALUES (${columns.map(() => '?').join()})`);
  return { database, insert };
}

async function run() {
  const shops = Array.from({ length: SHOPS }, (_, index) => shop(index + 1));
  const rows = shops.map((record) =>
    Object.values(record).map((value) => (Array.isArray(value) ? JSON.stringify(value) : value)),
  );
  const realm = new Realm(await openSqlite(), realmConfig);
  const { database, insert } = await openFloor(Object.keys(shops[0]));

  compare({
    name: 'store-30000-shops',
    limit: 1.5,
    rounds: 7,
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

void run();
