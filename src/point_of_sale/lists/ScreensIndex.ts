/** The screens that navigators take from this feature, and the form that it shows with them. */
export { AboutScreen } from '@/point_of_sale/about/AboutScreen';
export { LastVisitInformationScreen } from '@/point_of_sale/lastVisit/LastVisitInformationScreen';
export { PointOfSaleHomeScreen } from '@/point_of_sale/home/PointOfSaleHomeScreen';
export { ProductLineRegisterScreen } from '@/product_line_register/ProductLineRegisterScreen';
export { UnderDevelopmentScreen } from '@/point_of_sale/about/UnderDevelopmentScreen';
