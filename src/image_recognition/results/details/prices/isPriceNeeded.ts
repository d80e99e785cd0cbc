import { ResultType } from '@/image_recognition/state/enums/results';

/** A group of products has no price of its own. */
export const isPriceNeeded = (type: ResultType): boolean => type === ResultType.PRODUCT;
