import { useCallback } from 'react';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { updateMassEditingSelectedProducts } from '@/image_recognition/state/results/resultScreenSetters';

/** Opens a product, or selects it while several are chosen. */
export const useCardPress = (isMassEditing: boolean, onCardPress: (item: ResultItem) => void) =>
  useCallback(
    (item: ResultItem) => {
      if (!isMassEditing) onCardPress(item);
      // Without an EAN no correction could be stored, though the others' would be called saved.
      else if (item.ean) updateMassEditingSelectedProducts(item.ean);
    },
    [isMassEditing, onCardPress],
  );
