import type { MonitoringAgent } from '@/platform/MonitoringAgent';

let agent: MonitoringAgent | undefined;

/** In a browser the page that plays the host plays the agent too; without it every call fails. */
export function installMonitoringAgent(played: MonitoringAgent | undefined): void {
  agent = played;
}

export const Instana: MonitoringAgent = {
  setup: (...options) => agent!.setup(...options),
  setMeta: (...meta) => agent!.setMeta(...meta),
  setView: (routeName) => agent!.setView(routeName),
  reportEvent: (...event) => agent!.reportEvent(...event),
};
