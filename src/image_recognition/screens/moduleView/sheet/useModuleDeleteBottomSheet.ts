import { useCallback, useRef } from 'react';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';

/** Asks before a photo goes. Sample photos stay: both answers only close the question. */
export function useModuleDeleteBottomSheet() {
  const ref = useRef<SheetControl>(null);
  const onDelete = useCallback(() => ref.current?.present(), []);
  return { ref, onDelete, onCancel: answer, onConfirm: answer };
}

const answer = async (): Promise<void> => {};
