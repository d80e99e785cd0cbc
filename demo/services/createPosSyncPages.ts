import type { NewPosDetailsRecord } from '@/database/schemas/posDetails';

/** The messages that answer one request for the points of sale. */
export function createPosSyncPages(
  syncId: unknown,
  shops: readonly NewPosDetailsRecord[],
  pageSize = 50,
): object[] {
  const totalPages = Math.ceil(shops.length / pageSize);
  return Array.from({ length: totalPages }, (_, page) => ({
    type: 'POINT_OF_SALE_SYNC',
    payload: {
      pointsOfSale: shops.slice(page * pageSize, (page + 1) * pageSize).map(toWireFormat),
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
