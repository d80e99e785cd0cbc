import { useCallback, useEffect, useState } from 'react';
import { getFavoritePosList } from '@/point_of_sale/favorites/favoritePosStore';

/** The ids of the points of sale that the user has marked, as of the last load. */
export function useFavoritePosIds() {
  const [favoritePosIds, setFavoritePosIds] = useState<number[]>([]);

  const refetch = useCallback(() => {
    getFavoritePosList().then(setFavoritePosIds, () => undefined);
  }, []);
  useEffect(refetch, [refetch]);

  return { favoritePosIds, refetch };
}
