import { getRealm } from '@/database/getRealm';
import { getAllPosDetails } from '@/services/sync/pos/getAllPosDetails';
import { getAllPosDetailsFilters } from '@/services/sync/pos/getAllPosDetailsFilters';

const shops = [
  { id: 1, name: 'Bela', banner: 2, type: 3, channel: 5, city: "Santa Bárbara d'Oeste" },
  { id: 2, name: 'Árvore', banner: 1, type: null, channel: 4, city: null },
  { id: 3, name: 'Casa', banner: 2, type: 1, channel: 5, city: 'Águas Claras' },
  { id: 4, name: 'Dom', banner: 0, type: 3, channel: null, city: 'Recife' },
];

const save = async () => {
  const realm = await getRealm();
  realm.write(() => {
    for (const { id, name, banner, type, channel, city } of shops) {
      realm.create('POS_DETAILS', {
        id,
        name,
        cityName: city,
        chainId: banner,
        chainName: `Chain ${banner}`,
        bannerId: banner,
        bannerName: ['Mar', 'Zona', 'Éden'][banner],
        typeId: type,
        typeName: `Type ${type}`,
        channelId: channel,
        channelName: `Channel ${channel}`,
        profileId: 9,
        profileName: 'Gold',
        regionalId: 1,
        regionalName: 'Sul',
        macroRegionalId: 1,
        macroRegionalName: 'BR',
      });
    }
  });
};

const shown = async (strategy?: 'query' | 'map' | 'banner') => {
  const filters = await getAllPosDetailsFilters(strategy);
  return Object.fromEntries(
    Object.entries(filters ?? {}).map(([name, options]) => [
      name,
      Array.isArray(options) ? options.map(({ id, title }) => `${id} ${title}`) : options,
    ]),
  );
};

const none = { type: [], chain: [], banner: [], channel: [], profile: [], city: [], regional: [] };

test('an empty store has nothing to filter by', async () => {
  expect(await getAllPosDetailsFilters()).toEqual({ order: '', ...none });
});

test('each strategy offers every value once', async () => {
  await save();
  const cities = ["Santa Bárbara d'Oeste", 'Águas Claras', 'Recife'].map((n) => `${n} ${n}`);
  expect(await shown()).toEqual({
    order: '',
    type: ['1 Type 1', '3 Type 3'],
    chain: ['1 Chain 1', '2 Chain 2'],
    banner: ['2 Éden', '0 Mar', '1 Zona'],
    channel: ['4 Channel 4', '5 Channel 5'],
    profile: ['9 Gold'],
    city: [cities[1], cities[2], cities[0]],
    regional: ['1 Sul'],
  });
  expect(await shown('map')).toEqual({
    order: '',
    type: ['3 Type 3', '1 Type 1'],
    chain: ['2 Chain 2', '1 Chain 1'],
    banner: ['2 Éden', '1 Zona'],
    channel: ['5 Channel 5', '4 Channel 4'],
    profile: [],
    city: cities,
    regional: ['1 Sul'],
  });
  expect(await shown('banner')).toEqual({
    order: '',
    ...none,
    banner: ['0 Mar', '1 Zona', '2 Éden'],
  });
});

test.each([
  [undefined, [1, 2, 3, 4]],
  [{ orderBy: 'name', mode: 'ASC' } as const, [2, 1, 3, 4]],
  [{ orderBy: 'name', mode: 'DESC' } as const, [4, 3, 1, 2]],
])('gives all points of sale in the order of %j', async (options, ids) => {
  expect((await getAllPosDetails(options))?.map(({ id }) => id)).toEqual(ids);
});
