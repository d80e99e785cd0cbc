import { Color } from '@/ui/theme/Color';
import { drawIcon } from '@/ui/icons/drawIcon';

export const BarCodeScanner = drawIcon({
  lines: [
    'M3 7V5A2 2 0 0 1 5 3H7M17 3H19A2 2 0 0 1 21 5V7M21 17V19A2 2 0 0 1 19 21H17M7 21H5A2 2 0 0 1 3 19V17M7.5 8V16M10.5 8V16M13.5 8V16M16.5 8V16',
  ],
});

export const BrokenImageIcon = drawIcon({
  lines: [
    'M20 10V6A2 2 0 0 0 18 4H6A2 2 0 0 0 4 6V12L8 9L12 13L16 9L20 12.5M4 16V18A2 2 0 0 0 6 20H18A2 2 0 0 0 20 18V16.5L16 13L12 17L8 13Z',
  ],
});

export const FlashIcon = drawIcon({
  fill: 'M13.28 4.42A.7 .7 0 0 0 12.03 3.93L5.36 12.68A.7 .7 0 0 0 5.91 13.8L10.21 13.8A.7 .7 0 0 1 10.9 14.58L10.31 19.49A.7 .7 0 0 0 11.55 20.01L18.62 10.93A.7 .7 0 0 0 18.07 9.8L13.57 9.8A.7 .7 0 0 1 12.87 9.04Z',
});

export const FocusIndicator = drawIcon({
  box: [72, 72],
  color: Color.YELLOW_300,
  lines: [
    'M2 18V6A4 4 0 0 1 6 2H18M54 2H66A4 4 0 0 1 70 6V18M70 54V66A4 4 0 0 1 66 70H54M18 70H6A4 4 0 0 1 2 66V54M36 2V8M36 70V64M2 36H8M70 36H64',
  ],
});

export const GridIcon = drawIcon({
  lines: [
    'M4 5A1 1 0 0 1 5 4L9 4A1 1 0 0 1 10 5L10 9A1 1 0 0 1 9 10L5 10A1 1 0 0 1 4 9ZM14 5A1 1 0 0 1 15 4L19 4A1 1 0 0 1 20 5L20 9A1 1 0 0 1 19 10L15 10A1 1 0 0 1 14 9ZM4 15A1 1 0 0 1 5 14L9 14A1 1 0 0 1 10 15L10 19A1 1 0 0 1 9 20L5 20A1 1 0 0 1 4 19ZM14 15A1 1 0 0 1 15 14L19 14A1 1 0 0 1 20 15L20 19A1 1 0 0 1 19 20L15 20A1 1 0 0 1 14 19Z',
  ],
});

export const NoFlashIcon = drawIcon({
  fill: 'M13.38 3.38A.4 .4 0 0 0 12.66 3.1L10.02 6.56A.4 .4 0 0 0 10.06 7.09L16.23 13.26A.4 .4 0 0 0 16.83 13.23L19 10.45A.4 .4 0 0 0 18.68 9.8L13.24 9.8A.4 .4 0 0 1 12.84 9.36ZM7.56 10.53A.4 .4 0 0 0 6.96 10.57L4.99 13.16A.4 .4 0 0 0 5.31 13.8L10.66 13.8A.4 .4 0 0 1 10.95 13.92L10.84 13.81A.4 .4 0 0 1 10.96 14.14L10.17 20.57A.4 .4 0 0 0 10.89 20.86L13.74 17.2A.4 .4 0 0 0 13.7 16.67Z',
  lines: ['M4 4L20 20'],
});

export const ProtocolSufficientDistanceIcon = drawIcon({
  box: [12, 17],
  lineWidth: 1.2,
  lines: [
    'M1 3A2 2 0 0 1 3 1L9 1A2 2 0 0 1 11 3L11 14A2 2 0 0 1 9 16L3 16A2 2 0 0 1 1 14ZM1 6H11M1 11H11',
  ],
});

export const VerticalOrientationAnimationFrame1 = drawIcon({
  box: [48, 48],
  lines: [
    'M7 18A3 3 0 0 1 10 15L38 15A3 3 0 0 1 41 18L41 30A3 3 0 0 1 38 33L10 33A3 3 0 0 1 7 30ZM36 22V26M5.81 13.5A21 21 0 0 1 20.35 3.32M18.4 7.92L20.35 3.32L15.75 1.37',
  ],
});

export const VerticalOrientationAnimationFrame2 = drawIcon({
  box: [48, 48],
  lines: [
    'M15 10A3 3 0 0 1 18 7L30 7A3 3 0 0 1 33 10L33 38A3 3 0 0 1 30 41L18 41A3 3 0 0 1 15 38ZM22 36H26',
  ],
});
