import { useCallback, useEffect, useState } from 'react';
import { useSharedValue, withSpring } from 'react-native-reanimated';

const SPRING = { damping: 15, stiffness: 120, mass: 1 };

export function useModuleSheetToggle() {
  const [isSheetVisible, setIsSheetVisible] = useState(true);
  /** How much of the sheet is shown, from 0 to 1. */
  const progress = useSharedValue(1);
  const sheetHeight = useSharedValue(0);

  useEffect(() => {
    progress.set(withSpring(isSheetVisible ? 1 : 0, SPRING));
  }, [isSheetVisible, progress]);

  const toggleSheet = useCallback(() => setIsSheetVisible((isVisible) => !isVisible), []);
  const showSheet = useCallback(() => setIsSheetVisible(true), []);
  return { progress, sheetHeight, isSheetVisible, toggleSheet, showSheet };
}
