import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { coverTouches } from '@/services/coverTouches';

export interface SheetControl {
  present(): void;
  dismiss(): void;
}

/**
 * Opens and closes a sheet. While a sheet moves, it ignores calls to turn back, so the last call
 * waits until the movement has ended.
 */
export function useSheetControl(ref?: Ref<SheetControl>, onClosed?: () => void) {
  const sheet = useRef<BottomSheetModal>(null);
  const isWanted = useRef(false);
  const phase = useRef<'closed' | 'opening' | 'open' | 'closing'>('closed');

  const [{ settle, want }] = useState(() => {
    const settle = () => {
      if (isWanted.current && phase.current === 'closed') {
        phase.current = 'opening';
        coverTouches();
        sheet.current?.present();
      } else if (!isWanted.current && phase.current === 'open') {
        phase.current = 'closing';
        coverTouches();
        sheet.current?.dismiss();
      }
    };
    const want = (wanted: boolean) => () => {
      isWanted.current = wanted;
      settle();
    };
    return { settle, want };
  });
  useImperativeHandle(ref, () => ({ present: want(true), dismiss: want(false) }), [want]);

  // The sheet can only be opened again after it has been rendered as closed.
  const [reopenings, setReopenings] = useState(0);
  useEffect(settle, [settle, reopenings]);

  const onMove = (to: number) => {
    if (to >= 0) {
      phase.current = 'open';
      settle();
    } else if (phase.current === 'open') {
      // The user has closed the sheet by hand.
      phase.current = 'closing';
      coverTouches();
      isWanted.current = false;
    }
  };

  return {
    sheet,
    onAnimate: (_from: number, to: number) => onMove(to),
    // With reduced motion the sheet moves at once, and only `onChange` reports it.
    onChange: onMove,
    onDismiss() {
      phase.current = 'closed';
      if (isWanted.current) setReopenings((count) => count + 1);
      else onClosed?.();
    },
  };
}
