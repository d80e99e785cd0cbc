import type { PosDetailsRecord } from '@/database/schemas/posDetails';
import type { POSData } from '@/point_of_sale/home/state/POSData';

export const mapPosDetailsEntityToPOSData = (shop: PosDetailsRecord): POSData => ({
  cnpj: shop.registrationNumber ?? undefined,
  phone: shop.phone ?? undefined,
  chain: shop.chainName,
  banner: shop.bannerName,
  revenue: shop.revenue?.toString(),
  typeId: shop.typeId ?? undefined,
  posType: shop.typeName ?? undefined,
  profileId: shop.profileId ?? undefined,
  posProfile: shop.profileName ?? undefined,
  regional: shop.regionalName,
  posChannel: shop.channelName ?? undefined,
  companyName: shop.companyName ?? undefined,
  comercialName: shop.comercialName ?? undefined,
  customFields: shop.customFieldList.map(({ name, value }) => ({ key: name, value })),
});
