import type { MonitoringAgent } from '@/platform/MonitoringAgent';

/** In a browser the page that plays the host plays the agent too; without it every call fails. */
export const Instana = globalThis.mirvoHost?.getModule('Instana') as MonitoringAgent;
