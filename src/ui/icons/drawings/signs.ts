import { memo } from 'react';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { drawIcon } from '@/ui/icons/drawIcon';

export const AddIcon = drawIcon({ lines: ['M12 5V19M5 12H19'] });

export const Check = drawIcon({ lines: ['M4.5 12.5L9.5 17.5L19.5 6.5'] });

export const CheckCircle = drawIcon({
  fill: 'M2 12A10 10 0 1 1 22 12A10 10 0 1 1 2 12ZM8.51 11.59A1 1 0 0 0 7.09 13.01L10.09 16.01A1 1 0 0 0 11.55 15.96L16.95 9.86A1 1 0 0 0 15.45 8.54L10.76 13.84L8.51 11.59Z',
});

export const CheckCircleOutline = drawIcon({
  lines: ['M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM7.8 12.3L10.8 15.3L16.2 9.2'],
});

export const CheckCircleOutlineIcon = drawIcon({
  lines: ['M20.97 11.22A9 9 0 1 1 16.5 4.21M8 11.5L11.5 15L20.5 5.5'],
});

export const Close = drawIcon({ lines: ['M6 6L18 18M18 6L6 18'] });

export const CloseCircle = memo(
  drawIcon({
    box: [20, 21],
    size: [25, 24],
    color: '#000',
    fill: 'M.6 10.5A9.4 9.4 0 1 1 19.4 10.5A9.4 9.4 0 1 1 .6 10.5ZM2.4 10.5A7.6 7.6 0 1 0 17.6 10.5A7.6 7.6 0 1 0 2.4 10.5ZM7.64 6.86L13.64 12.86A.9 .9 0 0 1 12.36 14.14L6.36 8.14A.9 .9 0 0 1 7.64 6.86ZM13.64 8.14L7.64 14.14A.9 .9 0 0 1 6.36 12.86L12.36 6.86A.9 .9 0 0 1 13.64 8.14Z',
  }),
);

export const CloudSlash = drawIcon({
  lines: [
    'M7 19A4.5 4.5 0 0 1 5.47 10.28M11.09 6.28A6 6 0 0 1 18.1 11.1A4 4 0 0 1 21.05 16.24M14.19 19H7',
    'M4 4L20 20',
  ],
});

export const CloudSlashIcon = drawIcon({
  lines: [
    'M2.9 16.29A4.5 4.5 0 0 1 6.6 10.02A6 6 0 0 1 12.96 6.23M18.03 10.78A6 6 0 0 1 18.1 11.1A4 4 0 0 1 17.5 19H9.81',
    'M20 4L4 20',
  ],
});

export const EllipsisVerticalIcon = drawIcon({
  fill: 'M10 5A2 2 0 1 1 14 5A2 2 0 1 1 10 5ZM10 12A2 2 0 1 1 14 12A2 2 0 1 1 10 12ZM10 19A2 2 0 1 1 14 19A2 2 0 1 1 10 19Z',
});

export const ExclamationCircle = drawIcon({
  lines: ['M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM12 7.5V12.5M12 16.3h.01'],
});

export const ExclamationCircleFillIcon = drawIcon({
  box: [32, 32],
  size: [24, 24],
  color: '#000',
  testID: 'exclamation-circle-fill-icon',
  fill: 'M3 16A13 13 0 1 1 29 16A13 13 0 1 1 3 16ZM17.3 9.5A1.3 1.3 0 0 0 14.7 9.5V17A1.3 1.3 0 0 0 17.3 17V9.5ZM14.44 21.7A1.56 1.56 0 1 0 17.56 21.7A1.56 1.56 0 1 0 14.44 21.7Z',
});

export const ExclamationCircleIcon = drawIcon({
  fill: 'M2 12A10 10 0 1 1 22 12A10 10 0 1 1 2 12ZM13 7A1 1 0 0 0 11 7V12.5A1 1 0 0 0 13 12.5V7ZM10.8 16.7A1.2 1.2 0 1 0 13.2 16.7A1.2 1.2 0 1 0 10.8 16.7Z',
});

export const ExclamationMark = drawIcon({
  fill: 'M9.78 3.58A1 1 0 0 1 10.78 2.5L13.22 2.5A1 1 0 0 1 14.22 3.58L13.37 14.58A1 1 0 0 1 12.37 15.5L11.63 15.5A1 1 0 0 1 10.63 14.58ZM10 19.5A2 2 0 1 1 14 19.5A2 2 0 1 1 10 19.5Z',
});

export const ExclamationReload = drawIcon({
  lines: [
    'M20.21 14.2A8.5 8.5 0 1 1 18.51 6.54M14.03 6.93L18.51 6.54L18.12 2.05M12 8V12.5M12 16h.01',
  ],
});

export const ExclamationReloadIcon = drawIcon({
  lines: [
    'M3.5 12A8.5 8.5 0 0 1 19.36 7.75M15.37 7.54L19.36 7.75L19.57 3.76M20.5 12A8.5 8.5 0 0 1 4.64 16.25M8.63 16.46L4.64 16.25L4.43 20.24M12 8.5V12.5M12 15.8h.01',
  ],
});

export const ExclamationTriangle = drawIcon({
  lines: [
    'M10.43 5.81A1.8 1.8 0 0 1 13.57 5.81L20 17.32A1.8 1.8 0 0 1 18.43 20L5.57 20A1.8 1.8 0 0 1 4 17.32ZM12 9.5V13.5M12 16.8h.01',
  ],
});

export const ExclamationTriangleIcon = drawIcon({
  lines: [
    'M8.98 7.68A3.5 3.5 0 0 1 15.02 7.68L19.43 15.24A3.5 3.5 0 0 1 16.41 20.5L7.59 20.5A3.5 3.5 0 0 1 4.57 15.24ZM12 9V12.5M12 16h.01',
  ],
});

export const ExclamationTriangleSolidIcon = drawIcon({
  fill: 'M9.9 5.32A2.4 2.4 0 0 1 14.1 5.32L21.04 17.94A2.4 2.4 0 0 1 18.94 21.5L5.06 21.5A2.4 2.4 0 0 1 2.96 17.94ZM13 9A1 1 0 0 0 11 9V13.5A1 1 0 0 0 13 13.5V9ZM10.8 17.2A1.2 1.2 0 1 0 13.2 17.2A1.2 1.2 0 1 0 10.8 17.2Z',
});

export const Filter = drawIcon({ box: [20, 14], lines: ['M2 2H18M5 7H15M8 12H12'] });

export const Funnel = drawIcon({
  box: [19, 18],
  color: '#000',
  testID: 'funnel-icon',
  lineWidth: 1.66639,
  lines: ['M1.5 1.8H17.5L11.4 9.2V14.2L7.6 16.2V9.2Z'],
});

export const HelpOutlineIcon = drawIcon({
  lines: [
    'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM9.2 9.4A2.8 2.8 0 1 1 13.167 11.945A2 2 0 0 0 12 13.763M12 17h.01',
  ],
});

export const InfoCircle = drawIcon({
  fill: 'M2 12A10 10 0 1 1 22 12A10 10 0 1 1 2 12ZM10.7 7.3A1.3 1.3 0 1 0 13.3 7.3A1.3 1.3 0 1 0 10.7 7.3ZM13 11.3A1 1 0 0 0 11 11.3V16.8A1 1 0 0 0 13 16.8V11.3Z',
});

export const InfoCircleOutline = drawIcon({
  lines: ['M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM12 7.7h.01M12 11.5V16.5'],
});

export const NoConnection = drawIcon({
  lines: [
    'M1.76 9.45A14 14 0 0 1 4.72 7.04M10.08 5.13A14 14 0 0 1 22.24 9.45M4.88 13.02A9.3 9.3 0 0 1 7.64 10.79M13.77 9.87A9.3 9.3 0 0 1 19.12 13.02M8.23 16.36A4.6 4.6 0 0 1 10.61 14.61M12 19.5h.01',
    'M5 3L19 21',
  ],
});

export const NoConnectionOutline = drawIcon({
  box: [36, 31],
  size: [Spacing.LARGE, Spacing.LARGE],
  fill: 'M17.1 28.94L1.99 14.35A1.3 1.3 0 0 1 3.79 12.47L18.9 27.06A1.3 1.3 0 0 1 17.1 28.94ZM1.95 12.51A22.3 22.3 0 0 1 6.52 8.88A1.3 1.3 0 0 1 7.86 11.1A19.7 19.7 0 0 0 3.83 14.31A1.3 1.3 0 0 1 1.95 12.51ZM15.83 5.8A22.3 22.3 0 0 1 34.05 12.51A1.3 1.3 0 0 1 32.17 14.31A19.7 19.7 0 0 0 16.09 8.38A1.3 1.3 0 0 1 15.83 5.8ZM34.01 14.34L28.03 20.12A1.3 1.3 0 0 1 26.23 18.26L32.21 12.48A1.3 1.3 0 0 1 34.01 14.34ZM21.97 25.96L18.9 28.93A1.3 1.3 0 0 1 17.1 27.07L20.17 24.1A1.3 1.3 0 0 1 21.97 25.96ZM6.96 1.62L30.96 27.62A1.3 1.3 0 0 1 29.04 29.38L5.04 3.38A1.3 1.3 0 0 1 6.96 1.62Z',
});

export const QuestionCircleIcon = drawIcon({
  fill: 'M2 12A10 10 0 1 1 22 12A10 10 0 1 1 2 12ZM8.2 9.4A1 1 0 0 0 10.2 9.4A1.8 1.8 0 1 1 12.75 11.04A3 3 0 0 0 11 13.76A1 1 0 0 0 13 13.76A1 1 0 0 1 13.58 12.85A3.8 3.8 0 1 0 8.2 9.4ZM10.8 17A1.2 1.2 0 1 0 13.2 17A1.2 1.2 0 1 0 10.8 17Z',
});

export const SignalCellularIcon = drawIcon({
  box: [18, 20],
  size: [60, 60],
  color: '#000',
  fill: 'M0 13A1 1 0 0 1 1 12L3.5 12A1 1 0 0 1 4.5 13L4.5 19A1 1 0 0 1 3.5 20L1 20A1 1 0 0 1 0 19ZM6.75 7A1 1 0 0 1 7.75 6L10.25 6A1 1 0 0 1 11.25 7L11.25 19A1 1 0 0 1 10.25 20L7.75 20A1 1 0 0 1 6.75 19ZM13.5 1A1 1 0 0 1 14.5 0L17 0A1 1 0 0 1 18 1L18 19A1 1 0 0 1 17 20L14.5 20A1 1 0 0 1 13.5 19Z',
});

export const Sparkles = drawIcon({
  lines: [
    'M10 6a8.05 8.05 0 0 0 7 7a8.05 8.05 0 0 0 -7 7a8.05 8.05 0 0 0 -7 -7a8.05 8.05 0 0 0 7 -7Z',
    'M18.5 3V7M16.5 5H20.5',
    'M19.5 19h.01',
  ],
});

export const StarFourPointsIcon = drawIcon({
  box: [22, 22],
  color: Color.BLACK_RAW,
  testID: 'star-four-points-icon',
  fill: 'M11 0A12.5 12.5 0 0 0 22 11A12.5 12.5 0 0 0 11 22A12.5 12.5 0 0 0 0 11A12.5 12.5 0 0 0 11 0Z',
});

export const StarRegular = drawIcon({
  lines: [
    'M12 3.2L14.65 9.16L21.13 9.83L16.28 14.19L17.64 20.57L12 17.3L6.36 20.57L7.72 14.19L2.87 9.83L9.35 9.16Z',
  ],
});

export const StarSharp = drawIcon({
  fill: 'M12 1.9L14.59 9.34L22.46 9.5L16.18 14.26L18.47 21.8L12 17.3L5.53 21.8L7.82 14.26L1.54 9.5L9.41 9.34Z',
});

export const StarSolid = drawIcon({
  fill: 'M11.1 3.79A1 1 0 0 1 12.9 3.79L15.12 8.41L20.2 9.09A1 1 0 0 1 20.76 10.8L17.04 14.34L17.97 19.38A1 1 0 0 1 16.51 20.44L12 18L7.49 20.44A1 1 0 0 1 6.03 19.38L6.96 14.34L3.24 10.8A1 1 0 0 1 3.8 9.09L8.88 8.41Z',
});

export const StarsIcon = drawIcon({
  box: [19, 19],
  lineWidth: 1.66667,
  lines: [
    'M7.5 4.5a7.47 7.47 0 0 0 6.5 6.5a7.47 7.47 0 0 0 -6.5 6.5a7.47 7.47 0 0 0 -6.5 -6.5a7.47 7.47 0 0 0 6.5 -6.5Z',
    'M15 1.2a3.22 3.22 0 0 0 2.8 2.8a3.22 3.22 0 0 0 -2.8 2.8a3.22 3.22 0 0 0 -2.8 -2.8a3.22 3.22 0 0 0 2.8 -2.8Z',
  ],
});

export const WarningOutline = drawIcon({
  color: '#000000',
  fill: 'M9.82 5.33A2.5 2.5 0 0 1 14.18 5.33L20.61 16.77A2.5 2.5 0 0 1 18.44 20.5L5.56 20.5A2.5 2.5 0 0 1 3.39 16.77L9.82 5.33ZM11.56 6.31L5.13 17.75A.5 .5 0 0 0 5.56 18.5L18.44 18.5A.5 .5 0 0 0 18.87 17.75L12.44 6.31A.5 .5 0 0 0 11.56 6.31ZM13 9.5L13 13A1 1 0 0 1 11 13L11 9.5A1 1 0 0 1 13 9.5ZM10.8 16.2A1.2 1.2 0 1 1 13.2 16.2A1.2 1.2 0 1 1 10.8 16.2Z',
});
