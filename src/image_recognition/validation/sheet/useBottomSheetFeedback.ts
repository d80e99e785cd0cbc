import { useMemo, useRef } from 'react';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';

/** Opens and closes a sheet, and knows whether it is open. */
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
      /** Called by the sheet, which the promoter can also close by hand. */
      onDismiss: () => {
        isOpen.current = false;
      },
      getIsOpen: () => isOpen.current,
    }),
    [],
  );
}
