import { createContext } from 'react';
import type { AlertTag } from '@/sellout/alerts/AlertTag';
import type { PosSurveyAlert, SelloutId } from '@/sellout/api/selloutRecords';

/** What a screen's alert sheet and its filter show. */
export interface ProductAlertState {
  isAlertBottomSheetVisible: boolean;
  isFilterByOnlyAlert: boolean;
  tags: AlertTag[];
  productId: SelloutId | null;
  lastExtractionTime: string;
  posId: SelloutId;
  /** All alerts of the shop; null until they are known. */
  productSurveys: PosSurveyAlert[] | null;
}

export const NO_ALERT_STATE: ProductAlertState = {
  isAlertBottomSheetVisible: false,
  isFilterByOnlyAlert: false,
  tags: [],
  productId: null,
  lastExtractionTime: '',
  posId: -1,
  productSurveys: null,
};

interface ProductAlertContextValue extends ProductAlertState {
  setAlertBottomSheetIsVisible(isVisible: boolean): void;
  setFilterByOnlyAlert(isOnlyAlert: boolean): void;
  setTags(tags: AlertTag[]): void;
  setProductId(productId: SelloutId): void;
  setLastExtractionTime(time: string): void;
  setProductSurveys(surveys: PosSurveyAlert[]): void;
  /** Replaces the whole state: values that are left out become empty. */
  handleSetupProductStates(values: Partial<ProductAlertState>): void;
  /** Whether the user is checked in at the shown shop: only there can alerts be answered. */
  isAtShownPos: boolean;
}

export const ProductAlertContext = createContext<ProductAlertContextValue | null>(null);
