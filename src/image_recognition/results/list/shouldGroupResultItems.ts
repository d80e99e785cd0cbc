import { shouldGroupResultListProducts } from '@/image_recognition/state/signals/resultSignals';

export const shouldGroupResultItems = (): boolean => shouldGroupResultListProducts.get();
