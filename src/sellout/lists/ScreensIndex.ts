/** The screens of the sell-out, by their public names. */
export { ProductDetailScreen } from '@/sellout/screens/ProductDetailScreen';
export { ProductsTableScreen } from '@/sellout/screens/ProductsTableScreen';
export { SelloutIndicatorScreen } from '@/sellout/screens/SelloutIndicatorScreen';
