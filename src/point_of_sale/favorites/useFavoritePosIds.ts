import { useCallback, useEffect, useState } from 'react';
import { getFavoritePosList } from '@/point_of_sale/favorites/favoritePosStore';

/** The ids of the user's favourite points of sale, as of the last `refetch`. */
export function useFavoritePosIds() {
  const [favoritePosIds, setFavoritePosIds] = useState<number[]>([]);

  const refetch = useCallback(() => {
    getFavoritePosList().then(setFavoritePosIds, () => undefined);
  }, []);
  useEffect(refetch, [refetch]);

  return { favoritePosIds, refetch };
}
