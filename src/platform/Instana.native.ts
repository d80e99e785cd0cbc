import { NativeModules } from 'react-native';
import type { MonitoringAgent } from '@/platform/MonitoringAgent';

/** Missing in a host that was built without the agent: then every call fails. */
export const Instana: MonitoringAgent = NativeModules.Instana;
