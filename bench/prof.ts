import { Realm } from '@/database/Realm';
import { realmConfig } from '@/database/realmConfig';
import { openSqlite } from '@/platform/sqlite';
const shop = (id: number): any => ({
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
    const realm = new Realm(await openSqlite(), realmConfig);
    const times = []; const js = []; const bare = []; const nomode = [];
    if (process.env.PRAG) (realm as any).connection.run(process.env.PRAG); const t = (realm as any).table('POS_DETAILS'); const c = (realm as any).connection;
    for (let i = 0; i < 12; i++) {
     let s = (process.cpuUsage().user/1000);
     realm.write(() => { realm.deleteAll('POS_DETAILS'); for (const s of shops) realm.create('POS_DETAILS', s, 'all'); });
     times.push((process.cpuUsage().user/1000)-s);
     s = (process.cpuUsage().user/1000); const g: any[] = [];
     for (const x of shops) { const f = t.toGivenFields(x); t.saveStatement(f.given,'all'); g.push(f); } js.push((process.cpuUsage().user/1000)-s);
     let st = t.saveStatement(g[0].given).replace('INSERT', 'INSERT OR IGNORE');
     s = (process.cpuUsage().user/1000);
     realm.write(() => { realm.deleteAll('POS_DETAILS'); for (const f of g) c.run(st, f.values); });
     bare.push((process.cpuUsage().user/1000)-s);
     st = t.saveStatement(g[0].given);
     s = (process.cpuUsage().user/1000);
     realm.write(() => { realm.deleteAll('POS_DETAILS'); for (const f of g) c.run(st, f.values); });
     nomode.push((process.cpuUsage().user/1000)-s);
     }
     console.log('all', Math.min(...times), 'js', Math.min(...js), 'or ignore', Math.min(...bare), 'no upsert', Math.min(...nomode));
}
void main();
