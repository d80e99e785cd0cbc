import { NativeModules } from 'react-native';
import type { MonitoringAgent } from '@/platform/monitoring/MonitoringAgent';

/**
 * The native part of the package @instana/react-native-agent, which nothing imports. Undefined in a
 * host that was built without it: then every call fails.
 */
const agent = NativeModules.Instana;

export const Instana: MonitoringAgent = {
  // Android's agent expects a word of its own as `suspendReporting`: a boolean crashes the app.
  setup: (key, reportingUrl, { suspendReporting, ...options }) =>
    agent.setup(key, reportingUrl, {
      ...options,
      suspendReporting: suspendReporting ? 'LOW_BATTERY_OR_CELLULAR_CONNECTION' : 'NEVER',
    }),
  setMeta: (name, value) => agent.setMeta(name, value),
  setView: (routeName) => agent.setView(routeName),
  reportEvent: (eventName, event) => agent.reportEvent(eventName, event),
};
