export interface MonitoringOptions {
  collectionEnabled: boolean;
  enableCrashReporting: boolean;
  usiRefreshTimeIntervalInHrs: number;
  suspendReporting: boolean;
}

export interface MonitoringEvent {
  /** The event's start in milliseconds since 1970. */
  startTime?: number;
  /** A length of time in milliseconds. */
  duration?: number;
  meta?: Record<string, string>;
}

export interface MonitoringAgent {
  setup(key: string, reportingUrl: string, options: MonitoringOptions): void;
  setMeta(name: string, value: string): void;
  setView(routeName: string): void;
  reportEvent(eventName: string, event: MonitoringEvent): void;
}
