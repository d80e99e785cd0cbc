import type { ReactElement } from 'react';
import type { IconProps } from '@/ui/icons/IconProps';

export interface SortCriterion {
  id: string | number;
  /** Stands inside the circle. */
  label: string | ReactElement<IconProps>;
  /** Stands under the circle. */
  text: string;
  focused: boolean;
}
