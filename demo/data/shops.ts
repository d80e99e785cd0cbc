import type { NewPosDetailsRecord } from '@/database/schemas/posDetails';
import { type Banner, banners } from './banners';
import { type Place, places } from './places';

const STREETS = [
  'Rua das Flores',
  'Avenida Brasil',
  'Rua Sete de Setembro',
  'Avenida Getúlio Vargas',
  'Rua XV de Novembro',
  'Rua da Praia',
];

const azul: Banner = {
  bannerId: 6,
  bannerName: 'Azul',
  chainId: 5,
  chainName: 'Grupo Azul',
  typeName: 'Supermarket',
  channelName: 'Self-service',
  profileName: 'Gold',
};
const santaBarbara: Place = {
  cityId: 109,
  cityName: "Santa Bárbara d'Oeste",
  regional: 'Interior Paulista',
  macroRegional: 'Sudeste',
  latitude: -22.75,
  longitude: -47.41,
  neighborhoods: ['Centro'],
};

const numbers = new Map<string, number>();

/** A number for each name, the same one in every shop. */
function getNumber(name: string): number {
  const number = numbers.get(name) ?? numbers.size + 1;
  numbers.set(name, number);
  return number;
}

function createShop(
  id: number,
  name: string,
  { typeName, profileName, channelName, ...banner }: Banner,
  place: Place,
): NewPosDetailsRecord {
  return {
    id,
    code: `POS-${String(id).padStart(4, '0')}`,
    name,
    registrationNumber: `12.345.${String(id).padStart(3, '0')}/0001-90`,
    companyName: `${name} Ltda`,
    phone: `+55 (11) 4002-${String(1000 + id)}`,
    revenue: 50_000 + 2_500 * (id % 40),
    comercialName: name,
    ...banner,
    channelId: getNumber(channelName),
    channelName,
    typeId: getNumber(typeName),
    typeName,
    ...(profileName && { profileId: getNumber(profileName), profileName }),
    regionalId: getNumber(place.regional),
    regionalName: place.regional,
    macroRegionalId: getNumber(place.macroRegional),
    macroRegionalName: place.macroRegional,
    // The real server sends some shops without a city id, too.
    cityId: id % 10 === 0 ? undefined : place.cityId,
    cityName: place.cityName,
    neighborhood: place.neighborhoods[0],
    zipCode: `${10_000 + id}-000`,
    street: STREETS[id % STREETS.length],
    number: String(10 + 7 * id),
    latitude: place.latitude + (id % 9) / 100,
    longitude: place.longitude + (id % 7) / 100,
    customFieldList: [
      { id: 1, name: 'Delivery days', value: 'Monday, Thursday', visibleOnMobile: true },
    ],
  };
}

/** Point of sale 7, the one that the stand-in host opens. */
const mercadoAzul: NewPosDetailsRecord = {
  ...createShop(7, 'Mercado Azul', azul, places[0]),
  neighborhood: 'Bela Vista',
  street: 'Avenida Paulista',
  number: '1500',
  latitude: -23.5614,
  longitude: -46.6559,
};

/** Two shops of every banner in every neighbourhood. */
function createChainShops(): NewPosDetailsRecord[] {
  const shops: NewPosDetailsRecord[] = [];
  for (const place of places) {
    for (const neighborhood of place.neighborhoods) {
      for (const banner of banners) {
        for (const suffix of ['', ' II']) {
          const name = `${banner.bannerName} ${neighborhood}${suffix}`;
          shops.push({ ...createShop(100 + shops.length, name, banner, place), neighborhood });
        }
      }
    }
  }
  return shops;
}

/** A few hundred points of sale. */
export const shops: NewPosDetailsRecord[] = [
  mercadoAzul,
  createShop(8, 'Empório da Praça', banners[3], santaBarbara),
  ...createChainShops(),
];
