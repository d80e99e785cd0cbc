import { useContext } from 'react';
import type { LayoutSizes } from '@/image_recognition/validation/layout/getLayoutSizes';
import { LayoutContainer } from '@/image_recognition/validation/layout/LayoutContainer';

/** The sizes of the photo validation's areas on this screen. */
export function useLayoutStyles(): LayoutSizes {
  const sizes = useContext(LayoutContainer);
  if (!sizes) throw new Error('This hook must be used within a PhotoValidationLayoutContainer');
  return sizes;
}
