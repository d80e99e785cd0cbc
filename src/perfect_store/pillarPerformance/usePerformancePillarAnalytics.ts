import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { useAnalytics } from '@/ui/hooks/useAnalytics';
import { useReachability } from '@/ui/hooks/useReachability';

interface PillarDisplay {
  posId: number;
  strategyId: number;
  employeeId: number;
  type?: 'daily' | 'consolidated';
  date: string;
}

export const usePerformancePillarAnalytics = ({
  posId,
  strategyId,
  employeeId,
  type = 'daily',
  date,
}: PillarDisplay): void =>
  useAnalytics(PerfectStoreMixPanelEvents.DISPLAY_PILLAR, {
    action: 'Exibiu a tela de Performance Pillar',
    date,
    strategyId: String(strategyId),
    employeeId: String(employeeId),
    posId: String(posId),
    consolidated: String(type === 'consolidated'),
    connected: String(useReachability()),
  });
