import { Color } from '@/ui/theme/Color';

/** Behind the feature's sheets the screen stays readable. */
export const sheetBackdrop = { backgroundColor: Color.BLACK_500, opacity: 0.4 } as const;
