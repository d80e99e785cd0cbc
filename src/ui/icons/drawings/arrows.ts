import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { drawIcon } from '@/ui/icons/drawIcon';

export const ArrowBackIcon = drawIcon({ lines: ['M20 12H4M10.5 5.5L4 12L10.5 18.5'] });

export const ArrowDropDownIcon = drawIcon({
  fill: 'M5.59 9.59A1.3 1.3 0 0 1 6.62 7.5L17.38 7.5A1.3 1.3 0 0 1 18.41 9.59L13.03 16.64A1.3 1.3 0 0 1 10.97 16.64Z',
});

export const ArrowDropUpIcon = drawIcon({
  fill: 'M10.97 7.36A1.3 1.3 0 0 1 13.03 7.36L18.41 14.41A1.3 1.3 0 0 1 17.38 16.5L6.62 16.5A1.3 1.3 0 0 1 5.59 14.41Z',
});

export const ArrowForwardIcon = drawIcon({ lines: ['M4 12H20M13.5 5.5L20 12L13.5 18.5'] });

export const Autorenew = drawIcon({
  color: Color.BLACK_RAW,
  testID: 'autorenew-icon',
  fill: 'M3.79 9.8A8.5 8.5 0 0 1 18.96 7.13A1 1 0 0 1 17.32 8.27A6.5 6.5 0 0 0 5.73 10.32A1 1 0 0 1 3.79 9.8ZM14.11 6.84L17.11 6.74L17 3.73A1 1 0 0 1 19 3.67L19.14 7.67A1 1 0 0 1 18.18 8.7L14.19 8.84A1 1 0 0 1 14.11 6.84ZM20.21 14.2A8.5 8.5 0 0 1 5.04 16.87A1 1 0 0 1 6.68 15.73A6.5 6.5 0 0 0 18.27 13.68A1 1 0 0 1 20.21 14.2ZM9.89 17.16L6.89 17.26L7 20.27A1 1 0 0 1 5 20.33L4.86 16.33A1 1 0 0 1 5.82 15.3L9.81 15.16A1 1 0 0 1 9.89 17.16Z',
});

export const ChevronDown = drawIcon({ lines: ['M5 8.5L12 15.5L19 8.5'] });

export const ChevronLeft = drawIcon({ lines: ['M15.5 5L8.5 12L15.5 19'] });

export const ChevronRight = drawIcon({ lines: ['M8.5 5L15.5 12L8.5 19'] });

export const ChevronUp = drawIcon({ lines: ['M5 15.5L12 8.5L19 15.5'] });

export const ChevronUpIcon = drawIcon({ lines: ['M8 14L12 10L16 14'] });

export const DragHandleIcon = drawIcon({
  fill: 'M6.6 6A1.9 1.9 0 1 1 10.4 6A1.9 1.9 0 1 1 6.6 6ZM13.6 6A1.9 1.9 0 1 1 17.4 6A1.9 1.9 0 1 1 13.6 6ZM6.6 12A1.9 1.9 0 1 1 10.4 12A1.9 1.9 0 1 1 6.6 12ZM13.6 12A1.9 1.9 0 1 1 17.4 12A1.9 1.9 0 1 1 13.6 12ZM6.6 18A1.9 1.9 0 1 1 10.4 18A1.9 1.9 0 1 1 6.6 18ZM13.6 18A1.9 1.9 0 1 1 17.4 18A1.9 1.9 0 1 1 13.6 18Z',
});

export const ExternalLinkIcon = drawIcon({
  lines: ['M10 5H6A2 2 0 0 0 4 7V18A2 2 0 0 0 6 20H17A2 2 0 0 0 19 18V14M14 4H20V10M20 4L11 13'],
});

export const FullScreenExitIcon = drawIcon({
  box: [18, 18],
  color: Color.BLACK_RAW,
  testID: 'fullscreen-exit-icon',
  fill: 'M7 1L7 6A1 1 0 0 1 6 7L1 7A1 1 0 0 1 1 5L5 5L5 1A1 1 0 0 1 7 1ZM13 1L13 5L17 5A1 1 0 0 1 17 7L12 7A1 1 0 0 1 11 6L11 1A1 1 0 0 1 13 1ZM17 13L13 13L13 17A1 1 0 0 1 11 17L11 12A1 1 0 0 1 12 11L17 11A1 1 0 0 1 17 13ZM1 11L6 11A1 1 0 0 1 7 12L7 17A1 1 0 0 1 5 17L5 13L1 13A1 1 0 0 1 1 11Z',
});

export const FullScreenIcon = drawIcon({
  box: [18, 18],
  color: Color.BLACK_RAW,
  testID: 'fullscreen-icon',
  fill: 'M0 6L0 1A1 1 0 0 1 1 0L6 0A1 1 0 0 1 6 2L2 2L2 6A1 1 0 0 1 0 6ZM12 0L17 0A1 1 0 0 1 18 1L18 6A1 1 0 0 1 16 6L16 2L12 2A1 1 0 0 1 12 0ZM18 12L18 17A1 1 0 0 1 17 18L12 18A1 1 0 0 1 12 16L16 16L16 12A1 1 0 0 1 18 12ZM6 18L1 18A1 1 0 0 1 0 17L0 12A1 1 0 0 1 2 12L2 16L6 16A1 1 0 0 1 6 18Z',
});

export const MoveIcon = drawIcon({
  size: [20, 20],
  color: Color.BLUE_900,
  testID: 'move-icon',
  fill: 'M13 2.5L13 21.5A1 1 0 0 1 11 21.5L11 2.5A1 1 0 0 1 13 2.5ZM2.5 11L21.5 11A1 1 0 0 1 21.5 13L2.5 13A1 1 0 0 1 2.5 11ZM8.29 4.79L11.29 1.79A1 1 0 0 1 12.71 1.79L15.71 4.79A1 1 0 0 1 14.29 6.21L12 3.91L9.71 6.21A1 1 0 0 1 8.29 4.79ZM9.71 17.79L12 20.09L14.29 17.79A1 1 0 0 1 15.71 19.21L12.71 22.21A1 1 0 0 1 11.29 22.21L8.29 19.21A1 1 0 0 1 9.71 17.79ZM6.21 9.71L3.91 12L6.21 14.29A1 1 0 0 1 4.79 15.71L1.79 12.71A1 1 0 0 1 1.79 11.29L4.79 8.29A1 1 0 0 1 6.21 9.71ZM19.21 8.29L22.21 11.29A1 1 0 0 1 22.21 12.71L19.21 15.71A1 1 0 0 1 17.79 14.29L20.09 12L17.79 9.71A1 1 0 0 1 19.21 8.29Z',
});

export const North = drawIcon({ lines: ['M12 20V4M5.5 10.5L12 4L18.5 10.5'] });

export const Refresh = drawIcon({
  lines: ['M19.52 14.74A8 8 0 1 1 18.13 6.86M13.15 7.29L18.13 6.86L17.69 1.88'],
});

export const RefreshIcon = drawIcon({
  color: Color.BLACK_RAW,
  testID: 'refresh-icon',
  fill: 'M19.99 14.91A8.5 8.5 0 1 1 18.52 6.54A1 1 0 0 1 16.98 7.82A6.5 6.5 0 1 0 18.11 14.23A1 1 0 0 1 19.99 14.91ZM12.67 6.61L16.67 6.27L16.31 2.29A1 1 0 0 1 18.31 2.11L18.75 7.09A1 1 0 0 1 17.84 8.18L12.85 8.61A1 1 0 0 1 12.67 6.61Z',
});

export const Restore = drawIcon({
  box: [18, 16],
  size: [24, 24],
  color: Color.BLACK_RAW,
  testID: 'restore-icon',
  fill: 'M5.59 11.7A5.75 5.75 0 1 0 4.25 8A.75 .75 0 0 1 2.75 8A7.25 7.25 0 1 1 4.45 12.66A.75 .75 0 0 1 5.59 11.7ZM1.83 5.87L3.5 7.54L5.17 5.87A.75 .75 0 0 1 6.23 6.93L4.03 9.13A.75 .75 0 0 1 2.97 9.13L.77 6.93A.75 .75 0 0 1 1.83 5.87ZM10.75 4.6L10.75 7.78L12.99 9.16A.75 .75 0 0 1 12.21 10.44L9.61 8.84A.75 .75 0 0 1 9.25 8.2L9.25 4.6A.75 .75 0 0 1 10.75 4.6Z',
});

export const Share = drawIcon({
  lines: [
    'M15.5 5.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM3.5 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM15.5 18.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM8.2 10.8L15.8 6.7M8.2 13.2L15.8 17.3',
  ],
});

export const SortFour = drawIcon({ lines: ['M7.5 9.5L12 5L16.5 9.5M7.5 14.5L12 19L16.5 14.5'] });

export const SortIcon = drawIcon({
  box: [17, 20],
  size: [Spacing.MEDIUM, Spacing.MEDIUM],
  color: Color.BLUE_500,
  testID: 'rn-sort-icon',
  fill: 'M3.55 14L3.55 2A.95 .95 0 0 1 5.45 2L5.45 14A.95 .95 0 0 1 3.55 14ZM.33 4.83L3.83 1.33A.95 .95 0 0 1 5.17 1.33L8.67 4.83A.95 .95 0 0 1 7.33 6.17L4.5 3.34L1.67 6.17A.95 .95 0 0 1 .33 4.83ZM13.45 6L13.45 18A.95 .95 0 0 1 11.55 18L11.55 6A.95 .95 0 0 1 13.45 6ZM9.67 13.83L12.5 16.66L15.33 13.83A.95 .95 0 0 1 16.67 15.17L13.17 18.67A.95 .95 0 0 1 11.83 18.67L8.33 15.17A.95 .95 0 0 1 9.67 13.83Z',
});

export const South = drawIcon({ lines: ['M12 4V20M5.5 13.5L12 20L18.5 13.5'] });

export const Sync = drawIcon({
  lines: [
    'M4.03 12.7A8 8 0 0 1 19.25 8.62M14.79 7.99L19.25 8.62L19.88 4.16M19.97 11.3A8 8 0 0 1 4.75 15.38M9.21 16.01L4.75 15.38L4.12 19.84',
  ],
});

export const Upload = drawIcon({
  lines: ['M12 16V4M6.5 9.5L12 4L17.5 9.5M4 16V18A2 2 0 0 0 6 20H18A2 2 0 0 0 20 18V16'],
});

export const UploadIcon = drawIcon({
  lines: [
    'M8 17.5H7A4.5 4.5 0 0 1 6.6 8.52A6 6 0 0 1 18.1 9.6A4 4 0 0 1 17.5 17.5H16M12 20.5V12M9 15L12 12L15 15',
  ],
});
