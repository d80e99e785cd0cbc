import { useMemo, useRef } from 'react';
import type { SheetControl } from '@/image_recognition/components/dialogs/BottomSheetWrapper';

/** Opens and closes a sheet; one that isn't there yet needs neither. */
export function useBottomSheetFeedback() {
  const ref = useRef<SheetControl>(null);
  return useMemo(
    () => ({
      ref,
      presentModal: () => ref.current?.present(),
      dismissModal: () => ref.current?.dismiss(),
    }),
    [],
  );
}
