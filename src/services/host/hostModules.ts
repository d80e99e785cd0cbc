import { askOnce } from '@/services/host/askOnce';
import type { HostModuleName, HostModules } from '@/services/host/contract';
import { hostBridge } from '@/services/host/hostBridge';

/** A missing host module becomes an empty one, so that only calls of its operations fail. */
const getHostModule = <Name extends HostModuleName>(name: Name): HostModules[Name] =>
  hostBridge.getModule(name) ?? ({} as HostModules[Name]);

export const AccessInfo = getHostModule('AccessInfo');
export const Analytics = getHostModule('Analytics');
export const AppConstant = getHostModule('AppConstant');
export const FeatureToggle = getHostModule('FeatureToggle');
export const Logger = getHostModule('Logger');
export const NativeNavigation = askOnce(getHostModule('NativeNavigation'));
export const SupportService = getHostModule('SupportService');
export const Survey = getHostModule('Survey');
