import { drawIcon } from '@/ui/icons/drawIcon';
import { Color } from '@/ui/theme/Color';

/** A shopping bag with a rising line. */
export const SelloutIcon = drawIcon({
  color: Color.BLACK_700,
  lines: [
    'M5.5 8H18.5L19.6 19.2A1.6 1.6 0 0 1 18 21H6A1.6 1.6 0 0 1 4.4 19.2ZM8.5 8V6.5A3.5 3.5 0 0 1 15.5 6.5V8',
    'M8.5 17L11 14.2L13 16L15.8 12.5',
  ],
});
