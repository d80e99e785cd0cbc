import { useAccessProfile } from '@/point_of_sale/home/state/useAccessProfile';
import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import {
  SELLOUT_INDICATORS_ENABLED,
  SELLOUT_MASTER_ENABLED,
  VISIT_GOAL_INFO_ENABLED,
} from '@/services/flags/flags';
import { PosDetails } from '@/services/host/PosDetails';
import { useConfig } from '@/ui/hooks/useConfig';

/** Which panels are switched on for the user; none until the host has answered. */
export function useDashboardWidgets() {
  const isPerfectStoreActive = useAccessProfile(AccessProfileConfig.PERFECT_STORE);
  const isSelloutActive = useConfig(SELLOUT_MASTER_ENABLED, false);
  const areIndicatorsActive = useConfig(SELLOUT_INDICATORS_ENABLED, false);
  const isVisitGoalFlagOn = useConfig(VISIT_GOAL_INFO_ENABLED, false);

  const isSelloutIndicatorsActive = isSelloutActive && areIndicatorsActive;
  const isVisitGoalActive = isVisitGoalFlagOn && PosDetails.getVisitInfo !== undefined;
  return {
    isPerfectStoreActive,
    isSelloutIndicatorsActive,
    isVisitGoalActive,
    hasWidgets: isPerfectStoreActive || isSelloutIndicatorsActive || isVisitGoalActive,
  };
}
