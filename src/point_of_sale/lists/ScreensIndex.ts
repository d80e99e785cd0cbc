/** The screens of the shops, and the form that registers a product line. */
export { AboutScreen } from '@/point_of_sale/about/AboutScreen';
export { LastVisitInformationScreen } from '@/point_of_sale/lastVisit/LastVisitInformationScreen';
export { PointOfSaleHomeScreen } from '@/point_of_sale/home/PointOfSaleHomeScreen';
export { ProductLineRegisterScreen } from '@/product_line_register/ProductLineRegisterScreen';
export { UnderDevelopmentScreen } from '@/point_of_sale/about/UnderDevelopmentScreen';
