import { useMemo, useRef } from 'react';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';

/** Opens and closes a sheet; one that isn't there yet needs neither. */
export function useBottomSheetFeedback() {
  const ref = useRef<SheetControl>(null);
  const isOpen = useRef(false);
  return useMemo(
    () => ({
      ref,
      presentModal: () => {
        isOpen.current = true;
        ref.current?.present();
      },
      dismissModal: () => ref.current?.dismiss(),
      /** For the sheet, which can also be closed by hand. */
      onDismiss: () => {
        isOpen.current = false;
      },
      getIsOpen: () => isOpen.current,
    }),
    [],
  );
}
