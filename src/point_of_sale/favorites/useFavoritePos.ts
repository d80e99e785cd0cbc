import { useCallback, useEffect, useState } from 'react';
import {
  addFavoritePos,
  checkFavoritePos,
  removeFavoritePos,
} from '@/point_of_sale/favorites/favoritePosStore';

/** Whether a point of sale is one of the user's favourites, with actions to change that. */
export function useFavoritePos(posId: string) {
  const [isFavorite, setIsFavorite] = useState(false);

  const showStored = useCallback(
    () => checkFavoritePos(posId).then(setIsFavorite, () => undefined),
    [posId],
  );
  useEffect(() => {
    void showStored();
  }, [showStored]);

  /** Shows the change at once; after saving, shows what is really stored. */
  const change = async (wish: boolean) => {
    setIsFavorite(wish);
    await (wish ? addFavoritePos : removeFavoritePos)(posId).catch(() => undefined);
    void showStored();
  };

  return {
    isFavorite,
    addFavorite: () => change(true),
    removeFavorite: () => change(false),
    toggleFavorite: () => void change(!isFavorite),
  };
}
