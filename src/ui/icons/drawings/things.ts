import { Color } from '@/ui/theme/Color';
import { drawIcon } from '@/ui/icons/drawIcon';

export const Calendar = drawIcon({
  lines: [
    'M4 7A2 2 0 0 1 6 5L18 5A2 2 0 0 1 20 7L20 18A2 2 0 0 1 18 20L6 20A2 2 0 0 1 4 18ZM8 3V7M16 3V7M4 10H20M8.5 14.5h.01M12 14.5h.01M15.5 14.5h.01',
  ],
});

export const Car = drawIcon({
  lines: [
    'M5 11L6.8 6.4A2 2 0 0 1 8.7 5H15.3A2 2 0 0 1 17.2 6.4L19 11M5 11H19A1.5 1.5 0 0 1 20.5 12.5V17H3.5V12.5A1.5 1.5 0 0 1 5 11ZM5.5 17V19.5M18.5 17V19.5M7.5 14h.01M16.5 14h.01',
  ],
});

export const CategoryIcon = drawIcon({
  lines: [
    'M11.33 4.05A.8 .8 0 0 1 12.67 4.05L15.71 8.77A.8 .8 0 0 1 15.03 10L8.97 10A.8 .8 0 0 1 8.29 8.77ZM4 15A1 1 0 0 1 5 14L9.5 14A1 1 0 0 1 10.5 15L10.5 19.5A1 1 0 0 1 9.5 20.5L5 20.5A1 1 0 0 1 4 19.5ZM13.6 17.2a3.4 3.4 0 1 0 6.8 0a3.4 3.4 0 1 0 -6.8 0Z',
  ],
});

export const Clipboard = drawIcon({
  lines: [
    'M8 5H7A2 2 0 0 0 5 7V19A2 2 0 0 0 7 21H17A2 2 0 0 0 19 19V7A2 2 0 0 0 17 5H16M8 4A1 1 0 0 1 9 3L15 3A1 1 0 0 1 16 4L16 6A1 1 0 0 1 15 7L9 7A1 1 0 0 1 8 6ZM9 12H15M9 16H13',
  ],
});

export const CubeIcon = drawIcon({
  box: [12, 12],
  size: [24, 24],
  color: Color.ORANGE_PENDING,
  lineWidth: 1.5,
  lines: ['M6 1L10.33 3.5L10.33 8.5L6 11L1.67 8.5L1.67 3.5ZM1.67 3.5L6 6L10.33 3.5M6 6V11'],
});

export const CurrencyDollarIcon = drawIcon({
  box: [12, 12],
  size: [24, 24],
  color: Color.ORANGE_PENDING,
  lineWidth: 1.5,
  lines: [
    'M8.8 4A2 2 0 0 0 6.9 2.6H5.1a1.7 1.7 0 0 0 0 3.4h1.8a1.7 1.7 0 0 1 0 3.4H5.1A2 2 0 0 1 3.2 8M6 1V11',
  ],
});

export const EditPencilIcon = drawIcon({
  lines: [
    'M4 20L5 15.5L16.2 4.3A1.8 1.8 0 0 1 18.7 4.3L19.7 5.3A1.8 1.8 0 0 1 19.7 7.8L8.5 19ZM14 6.5L17.5 10',
  ],
});

export const EmptyBox = drawIcon({
  box: [40, 42],
  lines: [
    'M6 17L20 23L34 17V32L20 38L6 32ZM20 23V38M6 17L2 11L16 5L20 10.5L24 5L38 11L34 17M20 10.5L6 17M20 10.5L34 17',
  ],
});

/** An open box with an exclamation mark. */
export const EmptyStateIcon = drawIcon({
  box: [60, 60],
  color: Color.BLACK_200,
  testID: 'empty-state-icon',
  lines: [
    'M12 36L30 29L48 36L30 43ZM12 36L6 42L24 49L30 43L36 49L54 42L48 36M12 45V51L30 58L48 51V45M30 43V58',
    'M22 3H38A4 4 0 0 1 42 7V17A4 4 0 0 1 38 21H33.5L30 25L26.5 21H22A4 4 0 0 1 18 17V7A4 4 0 0 1 22 3ZM30 7.5V12.5M30 16.5h.01',
  ],
});

export const Handshake = drawIcon({
  color: '#324D96',
  testID: 'handshake-icon',
  fill: 'M2 6L4.82 6L8.65 4.56A1 1 0 0 1 9.45 4.61L12 5.88L14.55 4.61A1 1 0 0 1 15.35 4.56L19.18 6L22 6A1 1 0 0 1 22 8L19 8A1 1 0 0 1 18.65 7.94L15.06 6.59L12.45 7.89A1 1 0 0 1 11.55 7.89L8.94 6.59L5.35 7.94A1 1 0 0 1 5 8L2 8A1 1 0 0 1 2 6ZM12.66 7.75L8.66 11.25A1 1 0 0 1 7.34 9.75L11.34 6.25A1 1 0 0 1 12.66 7.75ZM8.78 11.12A.6 .6 0 0 0 9.72 11.88A1 1 0 0 1 11.28 13.12A2.6 2.6 0 0 1 7.22 9.88A1 1 0 0 1 8.78 11.12ZM9.88 11.72L12.38 9.72A1 1 0 0 1 13.62 11.28L11.12 13.28A1 1 0 0 1 9.88 11.72ZM13.64 9.73L19.64 14.73A1 1 0 0 1 18.36 16.27L12.36 11.27A1 1 0 0 1 13.64 9.73ZM2 14.5L5 14.5A1 1 0 0 1 5 16.5L2 16.5A1 1 0 0 1 2 14.5ZM5.62 14.71L11.12 19.01A1 1 0 0 1 9.88 20.59L4.38 16.29A1 1 0 0 1 5.62 14.71ZM11.12 19.02A1 1 0 0 0 12.47 18.92A1 1 0 0 1 13.93 20.28A3 3 0 0 1 9.88 20.58A1 1 0 0 1 11.12 19.02ZM12.62 18.78L18.42 14.68A1 1 0 0 1 19.58 16.32L13.78 20.42A1 1 0 0 1 12.62 18.78ZM19 14.5L22 14.5A1 1 0 0 1 22 16.5L19 16.5A1 1 0 0 1 19 14.5Z',
});

export const Handyman = drawIcon({
  box: [40, 42],
  lines: [
    'M23.89 14.28A1.5 1.5 0 0 1 26.01 14.28L26.72 14.99A1.5 1.5 0 0 1 26.72 17.11L9.75 34.08A1.5 1.5 0 0 1 7.63 34.08L6.92 33.37A1.5 1.5 0 0 1 6.92 31.25L23.89 14.28ZM24.24 4.03A1 1 0 0 1 25.66 4.03L35.09 13.46A1 1 0 0 1 35.31 14.54L33.29 19.59A1 1 0 0 1 31.65 19.93L20.71 8.98A1 1 0 0 1 20.71 7.56L24.24 4.03Z',
    'M14.7 19.23L15.19 19.72M21.28 25.81L29.55 34.08A2.5 2.5 0 0 0 33.08 30.55L24.81 22.28M18.72 16.19L18.23 15.7A7 7 0 0 0 11.16 5.8L15.4 10.04L13.64 14.64L9.04 16.4L4.8 12.16A7 7 0 0 0 14.7 19.23',
  ],
});

export const Inventory = drawIcon({
  lines: [
    'M8 4A1 1 0 0 1 9 3L15 3A1 1 0 0 1 16 4L16 10A1 1 0 0 1 15 11L9 11A1 1 0 0 1 8 10ZM3 14A1 1 0 0 1 4 13L10 13A1 1 0 0 1 11 14L11 20A1 1 0 0 1 10 21L4 21A1 1 0 0 1 3 20ZM13 14A1 1 0 0 1 14 13L20 13A1 1 0 0 1 21 14L21 20A1 1 0 0 1 20 21L14 21A1 1 0 0 1 13 20ZM12 3V5.5M7 13V15.5M17 13V15.5',
  ],
});

export const LabelCategoryIcon = drawIcon({
  lines: [
    'M5.5 6H14.5A2 2 0 0 1 16.1 6.8L20 12L16.1 17.2A2 2 0 0 1 14.5 18H5.5A1.5 1.5 0 0 1 4 16.5V7.5A1.5 1.5 0 0 1 5.5 6Z',
  ],
});

export const Library = drawIcon({
  lines: [
    'M3.5 4.8A.8 .8 0 0 1 4.3 4L7.2 4A.8 .8 0 0 1 8 4.8L8 19.2A.8 .8 0 0 1 7.2 20L4.3 20A.8 .8 0 0 1 3.5 19.2ZM8 7.8A.8 .8 0 0 1 8.8 7L11.7 7A.8 .8 0 0 1 12.5 7.8L12.5 19.2A.8 .8 0 0 1 11.7 20L8.8 20A.8 .8 0 0 1 8 19.2ZM13.47 6.15A.8 .8 0 0 1 14.05 5.18L16.87 4.47A.8 .8 0 0 1 17.84 5.06L21.13 18.25A.8 .8 0 0 1 20.55 19.22L17.73 19.93A.8 .8 0 0 1 16.76 19.34L13.47 6.15Z',
  ],
});

export const Lock = drawIcon({
  lines: [
    'M5 12.5A2 2 0 0 1 7 10.5L17 10.5A2 2 0 0 1 19 12.5L19 18.5A2 2 0 0 1 17 20.5L7 20.5A2 2 0 0 1 5 18.5ZM8 10.5V7.5A4 4 0 0 1 16 7.5V10.5M12 14.5V16.5',
  ],
});

export const MapMarkWithElipse = drawIcon({
  lines: [
    'M12 17C9 13.5 6.5 11 6.5 8A5.5 5.5 0 0 1 17.5 8C17.5 11 15 13.5 12 17ZM8 16.2C5.5 16.7 4 17.5 4 18.5C4 20 7.5 21 12 21C16.5 21 20 20 20 18.5C20 17.5 18.5 16.7 16 16.2M12 8h.01',
  ],
});

export const NotificationBell = drawIcon({
  lines: ['M6 16.5V10.5A6 6 0 0 1 18 10.5V16.5L19.5 18H4.5ZM10 21H14M12 4.5V3'],
});

export const Orders = drawIcon({
  lines: ['M5 3.5V20.5L7.5 19L9.8 20.5L12 19L14.2 20.5L16.5 19L19 20.5V3.5ZM9 8H15M9 12H15'],
});

export const PackageSolidIcon = drawIcon({
  fill: 'M5.22 3.52A1 1 0 0 1 6.09 3L11 3L11 8.5L3.34 8.5A.5 .5 0 0 1 2.9 7.76ZM13 3L17.91 3A1 1 0 0 1 18.78 3.52L21.1 7.76A.5 .5 0 0 1 20.66 8.5L13 8.5ZM2.5 10.5L21.5 10.5L21.5 19.2A1.8 1.8 0 0 1 19.7 21L4.3 21A1.8 1.8 0 0 1 2.5 19.2ZM10 13.5A1 1 0 0 0 10 15.5H14A1 1 0 0 0 14 13.5H10Z',
});

export const Paid = drawIcon({
  lines: [
    'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM14.8 9.6A2 2 0 0 0 13 8.5H11.2A1.75 1.75 0 0 0 11.2 12H12.8A1.75 1.75 0 0 1 12.8 15.5H11A2 2 0 0 1 9.2 14.4M12 6.8V8.5M12 15.5V17.2',
  ],
});

export const PaperPlaneIcon = drawIcon({
  color: Color.BLACK_RAW,
  testID: 'paper-plane-icon',
  fill: 'M4.4 3.59L21.4 11.09A1 1 0 0 1 21.4 12.91L4.4 20.41A1 1 0 0 1 3.05 19.18L5.45 12L3.05 4.82A1 1 0 0 1 4.4 3.59ZM5.66 6.33L7.45 11.68A1 1 0 0 1 7.45 12.32L5.66 17.67L18.52 12L5.66 6.33ZM6.5 11L12 11A1 1 0 0 1 12 13L6.5 13A1 1 0 0 1 6.5 11Z',
});

export const PerfectStore = drawIcon({
  fill: 'M4.5 2H19.5L22.5 8.5A3 3 0 0 1 20.5 11.3V20.5A1.5 1.5 0 0 1 19 22H5A1.5 1.5 0 0 1 3.5 20.5V11.3A3 3 0 0 1 1.5 8.5ZM12 7.4L10.3 11.25L6.1 11.68L9.24 14.5L8.36 18.62L12 16.5L15.64 18.62L14.76 14.5L17.9 11.68L13.7 11.25L12 7.4Z',
});

export const RocketIcon = drawIcon({
  box: [12, 12],
  size: [24, 24],
  color: Color.ORANGE_PENDING,
  lineWidth: 1.5,
  lines: [
    'M4 8V4.6C4 3 4.8 1.7 6 1C7.2 1.7 8 3 8 4.6V8ZM4 5.6L1.8 7.6V9.6M8 5.6L10.2 7.6V9.6M6 10.2V11',
  ],
});

export const RocketLaunch = drawIcon({
  lines: [
    'M9 15C8.5 10 12 5 20 4C19 12 14 15.5 9 15ZM9 15M9.2 10.5H5.5L3.5 13.5L8.8 14M13.5 14.8V18.5L10.5 20.5L10 15.2M6.5 17.5L4 20M15 9h.01',
  ],
});

export const SaveIcon = drawIcon({
  color: Color.BLACK_RAW,
  testID: 'save-icon',
  fill: 'M3 5.5A2.5 2.5 0 0 1 5.5 3L16 3A1 1 0 0 1 16.71 3.29L20.71 7.29A1 1 0 0 1 21 8L21 18.5A2.5 2.5 0 0 1 18.5 21L5.5 21A2.5 2.5 0 0 1 3 18.5L3 5.5ZM5 5.5L5 18.5A.5 .5 0 0 0 5.5 19L18.5 19A.5 .5 0 0 0 19 18.5L19 8.41L15.59 5L5.5 5A.5 .5 0 0 0 5 5.5ZM9 4L9 7.5L13.5 7.5L13.5 4A1 1 0 0 1 15.5 4L15.5 8.5A1 1 0 0 1 14.5 9.5L8 9.5A1 1 0 0 1 7 8.5L7 4A1 1 0 0 1 9 4ZM6.5 20L6.5 13.5A1 1 0 0 1 7.5 12.5L16.5 12.5A1 1 0 0 1 17.5 13.5L17.5 20A1 1 0 0 1 15.5 20L15.5 14.5L8.5 14.5L8.5 20A1 1 0 0 1 6.5 20Z',
});

export const Search = drawIcon({
  lines: ['M4 10.5a6.5 6.5 0 1 0 13 0a6.5 6.5 0 1 0 -13 0ZM15.5 15.5L20.5 20.5'],
});

export const Store = drawIcon({
  lines: [
    'M5 11V20H19V11M4.5 4H19.5L21 8.5A2.9 2.9 0 0 1 15 9A3 3 0 0 1 9 9A2.9 2.9 0 0 1 3 8.5ZM10 20V15H14V20',
  ],
});

export const Tag = drawIcon({
  lines: [
    'M4 5.5A1.5 1.5 0 0 1 5.5 4H11.6A2 2 0 0 1 13 4.6L20 11.6A1.7 1.7 0 0 1 20 14L14 20A1.7 1.7 0 0 1 11.6 20L4.6 13A2 2 0 0 1 4 11.6ZM8.3 8.3h.01',
  ],
});

export const TaskCheck = drawIcon({
  lines: [
    'M20 11V6A2 2 0 0 0 18 4H6A2 2 0 0 0 4 6V18A2 2 0 0 0 6 20H11M8 9H16M8 13H11M14 17.5L16.5 20L21 15',
  ],
});

export const TrashIcon = drawIcon({
  lines: ['M4 6.5H20M9 6.5V4H15V6.5M6 6.5L7 20H17L18 6.5M10 10.5V16M14 10.5V16'],
});

export const UserProfile = drawIcon({
  size: [40, 40],
  lineWidth: 1.5,
  lines: [
    'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0ZM9 10a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM6.2 18.8A6.5 6.5 0 0 1 17.8 18.8',
  ],
});

export const WorkspacePremium = drawIcon({
  fill: 'M12 5.9L12.88 7.99L15.14 8.18L13.43 9.66L13.94 11.87L12 10.7L10.06 11.87L10.57 9.66L8.86 8.18L11.12 7.99Z',
  lines: ['M6 9a6 6 0 1 0 12 0a6 6 0 1 0 -12 0ZM8.5 14L7 21L12 18.5L17 21L15.5 14'],
});
