import type { MonitoringAgent } from '@/platform/monitoring/MonitoringAgent';

let agent: MonitoringAgent | undefined;

/** Sets the agent that a browser's page plays; without one, every call fails. */
export function installMonitoringAgent(played: MonitoringAgent | undefined): void {
  agent = played;
}

export const Instana: MonitoringAgent = {
  setup: (...options) => agent!.setup(...options),
  setMeta: (...meta) => agent!.setMeta(...meta),
  setView: (routeName) => agent!.setView(routeName),
  reportEvent: (...event) => agent!.reportEvent(...event),
};
