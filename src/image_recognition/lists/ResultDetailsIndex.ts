/** The pieces of the form with which a recognised product is corrected. */
export {
  DeletePriceDialog,
  DiscardFormChangesDialog,
} from '@/image_recognition/results/details/detailsDialogs';
export { Footer } from '@/image_recognition/results/details/form/Footer';
export { ResultForm } from '@/image_recognition/results/details/form/ResultForm';
export { ProductPrice } from '@/image_recognition/results/details/prices/ProductPrice';
export { PriceTagTypeWrapper } from '@/image_recognition/results/details/prices/PriceTagTypeWrapper';
export { PromotionalPriceField } from '@/image_recognition/results/details/prices/PromotionalPriceField';
export { PromotionalTypeSelect } from '@/image_recognition/results/details/prices/PromotionalTypeSelect';
export { ProductSize } from '@/image_recognition/results/details/size/ProductSize';
export { Assortment } from '@/image_recognition/results/details/status/Assortment';
export { PriceTagPresence } from '@/image_recognition/results/details/status/PriceTagPresence';
export { ShelfStatus } from '@/image_recognition/results/details/status/ShelfStatus';
export { StickyHeader } from '@/image_recognition/results/details/StickyHeader';
