import { drawIcon } from '@/ui/icons/drawIcon';

export const GiftIcon = drawIcon({
  box: [14, 14],
  size: [24, 24],
  lines: [
    'M2.5 7V12.5H11.5V7M1.5 4.5H12.5V7H1.5ZM7 4.5V12.5',
    'M7 4.5C4.5 4.5 3.5 4 3.5 2.8C3.5 0.7 6.5 1 7 4.5C7.5 1 10.5 0.7 10.5 2.8C10.5 4 9.5 4.5 7 4.5',
  ],
  lineWidth: 1.167,
  testID: 'gift-icon',
});
