import { installMonitoringAgent } from '@/platform/monitoring/Instana';
import { createStandInHost, type StandInHost } from './standInHost';

/** The host app as unit tests see it; installed before a test file loads any module code. */
export const testHost: StandInHost = createStandInHost('demo.mirvo.example');
globalThis.mirvoHost = testHost;
installMonitoringAgent(testHost.getModule('Instana'));
