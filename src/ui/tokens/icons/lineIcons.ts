import { drawLineIcon } from '@/ui/tokens/icons/drawLineIcon';

const CIRCLE = 'M2 12A10 10 0 1 0 22 12A10 10 0 1 0 2 12Z';

export const AlertTriangleIcon = drawLineIcon(
  'M10.62 3.8L2.2 18.1A1.6 1.6 0 0 0 3.58 20.5H20.42A1.6 1.6 0 0 0 21.8 18.1L13.38 3.8A1.6 1.6 0 0 0 10.62 3.8ZM12 9V13M12 17H12.01',
);
export const ArrowLeftIcon = drawLineIcon('M19 12H5M12 19L5 12L12 5');
export const ArrowRightIcon = drawLineIcon('M5 12H19M12 5L19 12L12 19');
export const Building02Icon = drawLineIcon(
  'M4 21V5A2 2 0 0 1 6 3H13A2 2 0 0 1 15 5V21M15 10H18A2 2 0 0 1 20 12V21M2 21H22M8 7.5H11M8 12H11M8 16.5H11',
);
export const CheckCircleIcon = drawLineIcon(`${CIRCLE}M7.5 12.3L10.5 15.3L16.5 9.3`);
export const CheckIcon = drawLineIcon('M20 6.5L9.5 17L4 11.5');
export const ChevronDownIcon = drawLineIcon('M6 9L12 15L18 9');
export const DotsVerticalIcon = drawLineIcon(
  'M11 5A1 1 0 1 0 13 5A1 1 0 1 0 11 5ZM11 12A1 1 0 1 0 13 12A1 1 0 1 0 11 12ZM11 19A1 1 0 1 0 13 19A1 1 0 1 0 11 19Z',
);
export const HelpCircleIcon = drawLineIcon(
  `${CIRCLE}M9.1 9A3 3 0 0 1 14.9 9.9C14.9 11.9 12 12.4 12 14M12 17.5H12.01`,
);
export const InfoCircleIcon = drawLineIcon(`${CIRCLE}M12 16.5V11.5M12 7.5H12.01`);
export const MailIcon = drawLineIcon(
  'M4 4.5H20A2 2 0 0 1 22 6.5V17.5A2 2 0 0 1 20 19.5H4A2 2 0 0 1 2 17.5V6.5A2 2 0 0 1 4 4.5ZM2.5 7L12 13.5L21.5 7',
);
export const MarkerPin01Icon = drawLineIcon(
  'M12 22C16 18 20 14.4 20 10A8 8 0 1 0 4 10C4 14.4 8 18 12 22ZM9 10A3 3 0 1 0 15 10A3 3 0 1 0 9 10Z',
);
export const MinusIcon = drawLineIcon('M5 12H19');
export const PlaceholderIcon = drawLineIcon(
  'M5 3H19A2 2 0 0 1 21 5V19A2 2 0 0 1 19 21H5A2 2 0 0 1 3 19V5A2 2 0 0 1 5 3ZM3.6 3.6L20.4 20.4M20.4 3.6L3.6 20.4',
);
export const PlusIcon = drawLineIcon('M12 5V19M5 12H19');
export const SearchLgIcon = drawLineIcon('M3 11A8 8 0 1 0 19 11A8 8 0 1 0 3 11ZM21 21L16.7 16.7');
export const SettingsIcon = drawLineIcon(
  'M5.5 12A6.5 6.5 0 1 0 18.5 12A6.5 6.5 0 1 0 5.5 12ZM9.5 12A2.5 2.5 0 1 0 14.5 12A2.5 2.5 0 1 0 9.5 12ZM12 2V5.5M12 18.5V22M2 12H5.5M18.5 12H22M4.93 4.93L7.4 7.4M16.6 16.6L19.07 19.07M4.93 19.07L7.4 16.6M16.6 7.4L19.07 4.93',
);
export const TrendDownIcon = drawLineIcon('M2 7L8.5 13.5L13 9L22 18M16 18H22V12');
export const TrendUpIcon = drawLineIcon('M2 17L8.5 10.5L13 15L22 6M16 6H22V12');
export const UserIcon = drawLineIcon(
  'M8 7.5A4 4 0 1 0 16 7.5A4 4 0 1 0 8 7.5ZM4 20.5C4 17 7.5 15 12 15S20 17 20 20.5',
);
export const XCircleIcon = drawLineIcon(`${CIRCLE}M15 9L9 15M9 9L15 15`);
export const XCloseIcon = drawLineIcon('M18 6L6 18M6 6L18 18');
