import { Color } from '@/ui/theme/Color';
import { drawIcon } from '@/ui/icons/drawIcon';

export const SinglePhotoIcon = drawIcon({
  box: [14, 19],
  lines: [
    'M1 3A2 2 0 0 1 3 1L11 1A2 2 0 0 1 13 3L13 16A2 2 0 0 1 11 18L3 18A2 2 0 0 1 1 16ZM1 13.5L5 9.5L8.5 13L10 11.5L13 14.5',
  ],
});

export const StitchPhotoIcon = drawIcon({
  box: [13, 20],
  lineWidth: 1.8,
  lines: [
    'M1 2.5A1.5 1.5 0 0 1 2.5 1L10.5 1A1.5 1.5 0 0 1 12 2.5L12 6A1.5 1.5 0 0 1 10.5 7.5L2.5 7.5A1.5 1.5 0 0 1 1 6Z',
    'M1 7.5V12a1.5 1.5 0 0 0 1.5 1.5H10.5A1.5 1.5 0 0 0 12 12V7.5',
    'M1 13V17.5A1.5 1.5 0 0 0 2.5 19H10.5A1.5 1.5 0 0 0 12 17.5V13',
  ],
});

export const ChestFreezerPhotoIcon = drawIcon({
  box: [19, 19],
  lines: [
    'M1 6.5A1.5 1.5 0 0 1 2.5 5L16.5 5A1.5 1.5 0 0 1 18 6.5L18 16.5A1.5 1.5 0 0 1 16.5 18L2.5 18A1.5 1.5 0 0 1 1 16.5ZM3 1H16M9.5 14.7L9.5 8.3M12.27 13.1L6.73 9.9M6.73 13.1L12.27 9.9',
  ],
});

export const StarsIcon = drawIcon({
  box: [19, 19],
  lineWidth: 1.66667,
  lines: [
    'M7.5 4.5a7.47 7.47 0 0 0 6.5 6.5a7.47 7.47 0 0 0 -6.5 6.5a7.47 7.47 0 0 0 -6.5 -6.5a7.47 7.47 0 0 0 6.5 -6.5Z',
    'M15 1.2a3.22 3.22 0 0 0 2.8 2.8a3.22 3.22 0 0 0 -2.8 2.8a3.22 3.22 0 0 0 -2.8 -2.8a3.22 3.22 0 0 0 2.8 -2.8Z',
  ],
});

export const NoMediaIcon = drawIcon({
  testID: 'no-media-icon',
  lines: [
    'M8.24 4H18A2 2 0 0 1 20 6V15.76M15.76 20H6A2 2 0 0 1 4 18V8.24M4 17L8 13L15 20M15 8.5h.01M3 3L21 21',
  ],
});

export const EyeIcon = drawIcon({
  color: Color.BLACK_RAW,
  fillRule: 'evenodd',
  fill: 'M12 5C17 5 21 8 23 12C21 16 17 19 12 19C7 19 3 16 1 12C3 8 7 5 12 5ZM12 7C8 7 5 9.2 3.3 12C5 14.8 8 17 12 17C16 17 19 14.8 20.7 12C19 9.2 16 7 12 7ZM9 12A3 3 0 1 1 15 12A3 3 0 1 1 9 12Z',
});

export const ExclamationCircleFillIcon = drawIcon({
  box: [32, 32],
  size: [24, 24],
  color: '#000',
  testID: 'exclamation-circle-fill-icon',
  fill: 'M3 16A13 13 0 1 1 29 16A13 13 0 1 1 3 16ZM17.3 9.5A1.3 1.3 0 0 0 14.7 9.5V17A1.3 1.3 0 0 0 17.3 17V9.5ZM14.44 21.7A1.56 1.56 0 1 0 17.56 21.7A1.56 1.56 0 1 0 14.44 21.7Z',
});

export const MoveIcon = drawIcon({
  size: [20, 20],
  color: Color.BLUE_900,
  testID: 'move-icon',
  fill: 'M13 2.5L13 21.5A1 1 0 0 1 11 21.5L11 2.5A1 1 0 0 1 13 2.5ZM2.5 11L21.5 11A1 1 0 0 1 21.5 13L2.5 13A1 1 0 0 1 2.5 11ZM8.29 4.79L11.29 1.79A1 1 0 0 1 12.71 1.79L15.71 4.79A1 1 0 0 1 14.29 6.21L12 3.91L9.71 6.21A1 1 0 0 1 8.29 4.79ZM9.71 17.79L12 20.09L14.29 17.79A1 1 0 0 1 15.71 19.21L12.71 22.21A1 1 0 0 1 11.29 22.21L8.29 19.21A1 1 0 0 1 9.71 17.79ZM6.21 9.71L3.91 12L6.21 14.29A1 1 0 0 1 4.79 15.71L1.79 12.71A1 1 0 0 1 1.79 11.29L4.79 8.29A1 1 0 0 1 6.21 9.71ZM19.21 8.29L22.21 11.29A1 1 0 0 1 22.21 12.71L19.21 15.71A1 1 0 0 1 17.79 14.29L20.09 12L17.79 9.71A1 1 0 0 1 19.21 8.29Z',
});
