import { Instana } from '@/platform/monitoring/Instana';
import type { MonitoringAgent } from '@/platform/monitoring/MonitoringAgent';
import { Logger } from '@/services/host/hostModules';

/** Reports to the monitoring agent. A host can lack the agent, and no screen may break for that. */
export function monitor(report: (agent: MonitoringAgent) => void): void {
  try {
    report(Instana);
  } catch (error) {
    Logger.logDebug(`[RN] not monitored: ${error}`);
  }
}
