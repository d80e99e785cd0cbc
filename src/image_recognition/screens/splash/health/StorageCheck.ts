import {
  getFreeDiskStorageGB,
  getTotalDiskCapacityGB,
} from '@/image_recognition/files/storageSizes';
import {
  HealthStatus,
  type HealthCheck,
  type HealthCheckResult,
} from '@/image_recognition/screens/splash/health/HealthRunner';
import { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { roundNoiseAway } from '@/image_recognition/state/rules/roundNoiseAway';

/** Warns when the phone has little space left for photos. */
export class StorageCheck implements HealthCheck {
  readonly name = 'Storage Healthcheck';
  readonly minSize: number;
  readonly minCapacityPercent: number;

  /** Warns below this many free gigabytes, or below this percentage of the whole storage. */
  constructor(minSize = 4, minCapacityPercent = 5) {
    this.minSize = minSize;
    this.minCapacityPercent = minCapacityPercent / 100;
  }

  async run(): Promise<HealthCheckResult> {
    const free = await getFreeDiskStorageGB();
    const total = await getTotalDiskCapacityGB();
    return {
      name: this.name,
      ...this.judge(free, total),
      timestamp: Date.now(),
      eventName: InstanaCustomEvents.HEALTH_CHECK_LOW_DISK_SPACE,
    };
  }

  private judge(free: number, total: number): Pick<HealthCheckResult, 'status' | 'message'> {
    const low = `Low disk space: only ${free} GB available`;
    if (free < this.minSize) {
      return {
        status: HealthStatus.WARNING,
        message: `${low}. Minimum disk capacity required: ${this.minSize} GB`,
      };
    }
    const minShare = roundNoiseAway(total * this.minCapacityPercent);
    if (free <= minShare) {
      const percent = roundNoiseAway(this.minCapacityPercent * 100);
      return {
        status: HealthStatus.WARNING,
        message: `${low} of ${total} GB. Minimum disk capacity required: ${minShare} GB (${percent}%)`,
      };
    }
    return {
      status: HealthStatus.HEALTHY,
      message: `${free} GB disk space available. Total disk capacity: ${total} GB`,
    };
  }
}
