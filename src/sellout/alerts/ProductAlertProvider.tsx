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

/** Holds what one screen's alert sheet and alerts filter show. */
export function ProductAlertProvider({ children, initialState }: ProductAlertProviderProps) {
  const [state, setState] = useState({ ...NO_ALERT_STATE, ...initialState });
  // Asked once here: otherwise every single product would ask the host.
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

  // Without a check-in, the filter's switch is hidden and the user couldn't turn the filter off.
  const isFilterByOnlyAlert = state.isFilterByOnlyAlert && checkInPos != null;
  const value = useMemo(
    () => ({ ...state, ...operations, isFilterByOnlyAlert, isAtShownPos }),
    [state, operations, isFilterByOnlyAlert, isAtShownPos],
  );
  return <ProductAlertContext value={value}>{children}</ProductAlertContext>;
}
