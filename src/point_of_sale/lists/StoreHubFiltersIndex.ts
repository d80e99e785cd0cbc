export { Filters } from '@/point_of_sale/storeHub/filter/Filters';
export { TeamFilter } from '@/point_of_sale/storeHub/filter/TeamFilter';
