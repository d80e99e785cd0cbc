import { useRoute } from '@react-navigation/native';
import { useCheckInPos } from '@/point_of_sale/home/state/useCheckInPos';
import type { SelloutId } from '@/sellout/api/selloutRecords';

/** The shop that the screen was opened for, if it was opened for one. */
export function useRoutePosId(): SelloutId | undefined {
  const params = useRoute().params as { posId?: SelloutId } | undefined;
  return params?.posId || undefined;
}

/**
 * The shop that the screen was opened for, otherwise the one where the user is checked in. Null if
 * there is neither, undefined until known.
 */
export function useSelloutPosId(): SelloutId | null | undefined {
  const routePosId = useRoutePosId();
  const checkInPos = useCheckInPos();
  return routePosId ?? (checkInPos ? checkInPos.id : checkInPos);
}
