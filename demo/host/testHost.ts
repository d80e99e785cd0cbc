import { installMonitoringAgent } from '@/platform/monitoring/Instana';
import { createStandInHost, type StandInHost } from './standInHost';

/** The stand-in host of the unit tests, installed before a test file loads any module code. */
export const testHost: StandInHost = createStandInHost('demo.mirvo.example');
globalThis.mirvoHost = testHost;
installMonitoringAgent(testHost.getModule('Instana'));
