import { drawIcon } from '@/ui/icons/drawIcon';

export const ArrowBackIcon = drawIcon({ lines: ['M20 12H4M10.5 5.5L4 12L10.5 18.5'] });

export const ArrowDropDownIcon = drawIcon({
  fill: 'M5.59 9.59A1.3 1.3 0 0 1 6.62 7.5L17.38 7.5A1.3 1.3 0 0 1 18.41 9.59L13.03 16.64A1.3 1.3 0 0 1 10.97 16.64Z',
});

export const ArrowDropUpIcon = drawIcon({
  fill: 'M10.97 7.36A1.3 1.3 0 0 1 13.03 7.36L18.41 14.41A1.3 1.3 0 0 1 17.38 16.5L6.62 16.5A1.3 1.3 0 0 1 5.59 14.41Z',
});

export const ArrowForwardIcon = drawIcon({ lines: ['M4 12H20M13.5 5.5L20 12L13.5 18.5'] });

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

export const North = drawIcon({ lines: ['M12 20V4M5.5 10.5L12 4L18.5 10.5'] });

export const Refresh = drawIcon({
  lines: ['M19.52 14.74A8 8 0 1 1 18.13 6.86M13.15 7.29L18.13 6.86L17.69 1.88'],
});

export const Share = drawIcon({
  lines: [
    'M15.5 5.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM3.5 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM15.5 18.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM8.2 10.8L15.8 6.7M8.2 13.2L15.8 17.3',
  ],
});

export const SortFour = drawIcon({ lines: ['M7.5 9.5L12 5L16.5 9.5M7.5 14.5L12 19L16.5 14.5'] });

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
