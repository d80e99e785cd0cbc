import { ResultType } from '@/image_recognition/state/enums/results';

/** Only single products have a price, not groups of products. */
export const isPriceNeeded = (type: ResultType): boolean => type === ResultType.PRODUCT;
