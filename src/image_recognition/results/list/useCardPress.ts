import { useCallback } from 'react';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { updateMassEditingSelectedProducts } from '@/image_recognition/state/results/resultScreenSetters';

/** Opens a product, or selects it while several are chosen. */
export const useCardPress = (isMassEditing: boolean, onCardPress: (item: ResultItem) => void) =>
  useCallback(
    (item: ResultItem) => {
      if (isMassEditing) updateMassEditingSelectedProducts(item.ean);
      else onCardPress(item);
    },
    [isMassEditing, onCardPress],
  );
