import type { NewPosDetailsRecord } from '@/database/schemas/posDetails';
import { shops } from '../data/shops';

const PAGE_SIZE = 50;

/** The messages that answer one request for the points of sale. */
export function createPosSyncPages(syncId: unknown): object[] {
  const totalPages = Math.ceil(shops.length / PAGE_SIZE);
  return Array.from({ length: totalPages }, (_, page) => ({
    type: 'POINT_OF_SALE_SYNC',
    payload: {
      pointsOfSale: shops.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE).map(toWireFormat),
    },
    metadata: { id: syncId, totalPages },
  }));
}

const toWireFormat = (shop: NewPosDetailsRecord) => ({
  identificador: shop.id,
  codigo: shop.code,
  nome: shop.name,
  cnpj: shop.registrationNumber,
  razaoSocial: shop.companyName,
  phone: shop.phone,
  faturamento: shop.revenue,
  nomeFantasia: shop.comercialName,
  bandeiraId: shop.bannerId,
  bandeiraNome: shop.bannerName,
  redeId: shop.chainId,
  redeNome: shop.chainName,
  redeCodigo: shop.chainCode,
  canalId: shop.channelId,
  canalNome: shop.channelName,
  tipoId: shop.typeId,
  tipoNome: shop.typeName,
  perfilId: shop.profileId,
  perfilNome: shop.profileName,
  regionalId: shop.regionalId,
  regionalNome: shop.regionalName,
  macroRegionalId: shop.macroRegionalId,
  macroRegionalNome: shop.macroRegionalName,
  cidadeId: shop.cityId,
  cidadeNome: shop.cityName,
  bairro: shop.neighborhood,
  cep: shop.zipCode,
  logradouro: shop.street,
  numero: shop.number,
  complemento: shop.complement,
  latitude: shop.latitude,
  longitude: shop.longitude,
  customFieldList: shop.customFieldList?.map(({ id, ...field }) => ({ identifier: id, ...field })),
});
