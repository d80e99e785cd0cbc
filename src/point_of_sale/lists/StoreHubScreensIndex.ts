export { StoreHubFilterScreen } from '@/point_of_sale/storeHub/filter/StoreHubFilterScreen';
export { StoreHubHomeScreen } from '@/point_of_sale/storeHub/StoreHubHomeScreen';
