import type { Product } from '@/image_recognition/survey/graphql/documents/PRODUCT_FIELDS';
import { recognizedProducts } from './recognizedProducts';

/** Repeats the recognised products, each with its own EAN and name. */
export const createManyProducts = (count: number): Product[] =>
  Array.from({ length: count }, (_, index) => {
    const product = recognizedProducts[index % recognizedProducts.length];
    const round = Math.floor(index / recognizedProducts.length) + 1;
    return {
      ...product,
      ean: String(7_890_000_000_000 + index),
      name: `${product.name} ${round}`,
    };
  });
