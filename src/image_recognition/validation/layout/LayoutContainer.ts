import { createContext } from 'react';
import type { LayoutSizes } from '@/image_recognition/validation/layout/getLayoutSizes';

export const LayoutContainer = createContext<LayoutSizes | null>(null);
