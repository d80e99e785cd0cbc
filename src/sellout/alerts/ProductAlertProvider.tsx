import { useMemo, useState, type ReactNode } from 'react';
import { useCheckInPos } from '@/point_of_sale/home/state/useCheckInPos';
import {
  NO_ALERT_STATE,
  ProductAlertContext,
  type ProductAlertState,
} from '@/sellout/alerts/productAlertContext';
import { useRoutePosId } from '@/sellout/useSelloutPosId';

interface ProductAlertProviderProps {
  children: ReactNode;
  initialState?: Partial<ProductAlertState>;
}

/** Holds the alert sheet and the alerts filter of one screen; they end with it. */
export function ProductAlertProvider({ children, initialState }: ProductAlertProviderProps) {
  const [state, setState] = useState({ ...NO_ALERT_STATE, ...initialState });
  // Asked here and not by every product: the host would have to answer each of them.
  const checkInPos = useCheckInPos();
  const routePosId = useRoutePosId();
  const isAtShownPos =
    checkInPos != null &&
    (routePosId === undefined || String(routePosId) === String(checkInPos.id));

  const operations = useMemo(() => {
    const change = (changes: Partial<ProductAlertState>) =>
      setState((known) => ({ ...known, ...changes }));
    return {
      setAlertBottomSheetIsVisible: (isAlertBottomSheetVisible: boolean) =>
        change({ isAlertBottomSheetVisible }),
      setFilterByOnlyAlert: (isFilterByOnlyAlert: boolean) => change({ isFilterByOnlyAlert }),
      setTags: (tags: ProductAlertState['tags']) => change({ tags }),
      setProductId: (productId: ProductAlertState['productId']) => change({ productId }),
      setLastExtractionTime: (lastExtractionTime: string) => change({ lastExtractionTime }),
      setProductSurveys: (productSurveys: ProductAlertState['productSurveys']) =>
        change({ productSurveys }),
      handleSetupProductStates: (values: Partial<ProductAlertState>) =>
        setState({ ...NO_ALERT_STATE, ...values }),
    };
  }, []);

  // Its switch goes with the check-in, and nobody could turn it off any more.
  const isFilterByOnlyAlert = state.isFilterByOnlyAlert && checkInPos != null;
  const value = useMemo(
    () => ({ ...state, ...operations, isFilterByOnlyAlert, isAtShownPos }),
    [state, operations, isFilterByOnlyAlert, isAtShownPos],
  );
  return <ProductAlertContext value={value}>{children}</ProductAlertContext>;
}
