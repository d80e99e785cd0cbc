import type { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { Instana } from '@/platform/monitoring/Instana';

export const HealthStatus = { HEALTHY: 'HEALTHY', WARNING: 'WARNING' } as const;

export type HealthStatus = (typeof HealthStatus)[keyof typeof HealthStatus];

export interface HealthCheckResult {
  name: string;
  status: HealthStatus;
  message: string;
  /** The time of the check, in milliseconds since 1970. */
  timestamp: number;
  /** The event that reports an unhealthy phone to the monitoring. */
  eventName: InstanaCustomEvents;
}

export interface HealthCheck {
  run(): Promise<HealthCheckResult>;
}

/** Runs the registered checks and reports problems to the monitoring. */
export class HealthRunner {
  private readonly checks: HealthCheck[] = [];

  register(check: HealthCheck): void {
    this.checks.push(check);
  }

  async runAll(): Promise<HealthCheckResult[]> {
    const results = await Promise.all(this.checks.map((check) => check.run()));
    results.filter(({ status }) => status !== HealthStatus.HEALTHY).forEach(report);
    return results;
  }
}

const report = ({ eventName, name, status, message, timestamp }: HealthCheckResult): void =>
  Instana.reportEvent(eventName, {
    meta: { name, status, message, timestamp: new Date(timestamp).toISOString() },
  });
