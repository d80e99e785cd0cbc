import { useCallback, useState } from 'react';
import type { ModuleAlert } from '@/image_recognition/validation/v2/summary/ModuleStatus';

/** An unfolded list stays so while there is nothing to show: the next alert is seen at once. */
export function useModulesSummaryBar(alerts: ModuleAlert[]) {
  const [isExpanded, setIsExpanded] = useState(false);
  const toggleExpanded = useCallback(() => setIsExpanded((wasExpanded) => !wasExpanded), []);
  return { hasAlerts: alerts.length > 0, isExpanded, toggleExpanded };
}
