import { Color } from '@/ui/theme/Color';

/** The screen stays readable behind the sheets of the sell-out. */
export const sheetBackdrop = { backgroundColor: Color.BLACK_500, opacity: 0.4 } as const;
