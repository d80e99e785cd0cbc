import type { ReactNode, Ref } from 'react';
import {
  BottomSheetWrapper,
  type SheetControl,
} from '@/image_recognition/components/dialogs/BottomSheetWrapper';

interface ResultSheetProps {
  ref?: Ref<SheetControl>;
  onPressBackdrop: () => void;
  children: ReactNode;
}

/** The window of the result list's sheets. */
export function ResultSheet(props: ResultSheetProps) {
  return <BottomSheetWrapper {...props} enablePanDownToClose clickOutsideToClose />;
}
