import { useCallback, useEffect, useState } from 'react';
import {
  addFavoritePos,
  checkFavoritePos,
  removeFavoritePos,
} from '@/point_of_sale/favorites/favoritePosStore';

/** Whether the user has marked a point of sale, and the ways to change that. */
export function useFavoritePos(posId: string) {
  const [isFavorite, setIsFavorite] = useState(false);

  const showStored = useCallback(
    () => checkFavoritePos(posId).then(setIsFavorite, () => undefined),
    [posId],
  );
  useEffect(() => {
    void showStored();
  }, [showStored]);

  /** Shows the wish at once, and after the attempt whatever is then stored. */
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
