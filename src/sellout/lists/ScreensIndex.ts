/** The screens that the navigator takes from this feature. */
export { ProductDetailScreen } from '@/sellout/screens/ProductDetailScreen';
export { ProductsTableScreen } from '@/sellout/screens/ProductsTableScreen';
export { SelloutIndicatorScreen } from '@/sellout/screens/SelloutIndicatorScreen';
