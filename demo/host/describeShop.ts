import type { PosAddressInfo, PosRegistrationData } from '@/services/host/contract';
import { shops } from '../data/shops';

const getShop = (posId: number) => shops.find(({ id }) => id === posId) ?? shops[0];

export const getShopName = (posId: number): string => getShop(posId).name;

/** The shop's registration data, the same as on the sync server. */
export function getShopData(posId: number): PosRegistrationData {
  const shop = getShop(posId);
  return {
    cnpj: shop.registrationNumber ?? '',
    phone: shop.phone ?? '',
    revenue: (shop.revenue ?? 0).toFixed(2),
    posType: shop.typeName ?? '',
    posChannel: shop.channelName ?? '',
    posProfile: shop.profileName ?? '',
    comercialName: shop.comercialName ?? '',
    companyName: shop.companyName ?? '',
    regional: shop.regionalName,
    banner: shop.bannerName,
    chain: shop.chainName,
    customFields: (shop.customFieldList ?? []).map(({ name, value }) => ({ [name]: value })),
  };
}

export function getShopAddress(posId: number): PosAddressInfo {
  const { latitude, longitude, name, street, number } = getShop(posId);
  return {
    lat: latitude ?? 0,
    long: longitude ?? 0,
    storeName: name,
    address: `${street}, ${number}`,
  };
}
