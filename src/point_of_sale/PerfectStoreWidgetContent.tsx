import { Placeholder } from '@/ui/Placeholder';

interface PerfectStoreWidgetContentProps {
  posId: number;
  /** The widget draws itself for a screen of the host. */
  isInsideNativeScreen?: boolean;
  onNavigateToStrategyDetails: (employeeId: number, strategyId: number) => void;
  onNavigateToStrategyList: () => void;
}

export function PerfectStoreWidgetContent({
  posId,
  isInsideNativeScreen = false,
}: PerfectStoreWidgetContentProps) {
  return <Placeholder name="PerfectStoreWidget" params={{ posId, isInsideNativeScreen }} />;
}
