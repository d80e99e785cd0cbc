import type { PosDetailsRecord } from '@/database/schemas/posDetails';

const NAMES = ['Mercado São João', 'SUPERMERCADO CENTRAL', 'Água Viva', 'Padaria Real', 'Empório'];

/** Points of sale with every field filled, as a big tenant has them. */
export const createShops = (count: number): PosDetailsRecord[] =>
  Array.from({ length: count }, (_, index) => createShop(index + 1, count));

const createShop = (id: number, count: number): PosDetailsRecord => ({
  id,
  code: `C${id}`,
  name: `${NAMES[id % NAMES.length]} ${(id * 7919) % count}`,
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
