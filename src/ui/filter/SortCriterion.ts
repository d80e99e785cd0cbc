import type { ReactElement } from 'react';
import type { IconProps } from '@/ui/icons/IconProps';

export interface SortCriterion {
  id: string | number;
  /** The text or icon inside the circle. */
  label: string | ReactElement<IconProps>;
  /** The text under the circle. */
  text: string;
  focused: boolean;
}
