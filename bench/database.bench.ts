import initSqlJs from 'sql.js/dist/sql-wasm-inline.js';

import { getRealm } from '@/database/getRealm';
import { Realm } from '@/database/Realm';
import { realmConfig } from '@/database/realmConfig';
import { openSqlite } from '@/platform/sqlite';
import type { NewPosDetailsRecord } from '@/database/schemas/posDetails';
import { compare } from './compare';

const shop = (id: number): NewPosDetailsRecord => ({
  id, code: `C${id}`, name: `${['Mercado São João','Supermercado Central','Água Viva','Padaria Real'][id%4]} ${(id*7919)%30000}`,
  registrationNumber: `12.345.678/0001-${id%100}`, companyName: `Comercial ${id} Ltda`, phone: '+55 11 5555-0000', revenue: id*1.5, comercialName: `Loja ${id}`,
  bannerId: id%40, bannerName: `Bandeira ${id%40}`, chainId: id%90, chainName: `Rede ${id%90}`, chainCode: `R${id%90}`,
  channelId: id%5, channelName: `Canal ${id%5}`, typeId: id%7, typeName: `Tipo ${id%7}`, profileId: id%9, profileName: `Perfil ${id%9}`,
  regionalId: id%12, regionalName: `Regional ${id%12}`, macroRegionalId: id%4, macroRegionalName: `Macro ${id%4}`, cityId: id%300, cityName: `Cidade ${id%300}`,
  neighborhood: 'Centro', zipCode: '01000-000', street: `Rua ${id%1000}`, number: `${id%500}`, complement: null, latitude: -23.5+id/1e5, longitude: -46.6-id/1e5,
  customFieldList: [{ id: 1, name: 'Nome PDV', value: 'ALIMENTAR', visibleOnMobile: true }],
});
const shops = Array.from({ length: 30000 }, (_, i) => shop(i + 1));
async function main() {
  const { Database } = await initSqlJs();
  const names = Object.keys(shops[0]);
  const rows = shops.map((s) => Object.values(s).map((v) => Array.isArray(v) ? JSON.stringify(v) : v));
  const create = (new Realm(await openSqlite(), realmConfig) as any).table('POS_DETAILS');
  for (const indexes of [[], create.indexStatements.slice(0, 6), create.indexStatements.slice(6), create.indexStatements]) {
    const realm = new Realm(await openSqlite(), realmConfig);
    const db = new Database();
    db.run(create.createStatement); for (const i of indexes) db.run(i);
    const stmt = db.prepare(`INSERT INTO POS_DETAILS VALUES (${names.map(() => '?')})`);
    compare({ name: `store-${indexes.length}-indexes`, limit: 1.5,
      ours: () => { realm.write(() => { realm.deleteAll('POS_DETAILS'); shops.forEach((s) => realm.create('POS_DETAILS', s, 'all')); }); },
      floor: () => { db.run('BEGIN'); db.run('DELETE FROM POS_DETAILS'); rows.forEach((r) => stmt.run(r as any)); db.run('COMMIT'); },
    });
  }
}
void main();
