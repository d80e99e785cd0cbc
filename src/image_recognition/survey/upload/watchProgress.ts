import type { AxiosProgressEvent } from 'axios';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { SessionContext } from '@/image_recognition/state/enums/session';
import { DEFAULT_INACTIVITY_TIMEOUT } from '@/image_recognition/survey/upload/uploadLimits';
import { runInDevMode } from '@/services/runInDevMode';

interface ProgressWatch {
  report(event: Pick<AxiosProgressEvent, 'progress'>): void;
  stop(): void;
}

/** Writes a line for each time that an upload stands still; the upload itself goes on. */
export function watchProgress(traceContext: SessionContext): ProgressWatch {
  let percentage: number | undefined;
  let timer = setTimeout(warn, DEFAULT_INACTIVITY_TIMEOUT);

  function warn() {
    const progress = percentage === undefined ? 'unknown' : `${percentage}%`;
    auditLog(LoggerModules.IR_SEND_IMAGE, traceContext).error(
      `[Axios] Upload stalled at ${progress} for more than ${DEFAULT_INACTIVITY_TIMEOUT}ms`,
    );
  }

  return {
    report({ progress }) {
      clearTimeout(timer);
      timer = setTimeout(warn, DEFAULT_INACTIVITY_TIMEOUT);
      const reported = progress === undefined ? undefined : Math.round(progress * 100);
      if (reported === undefined || reported === percentage) return;
      percentage = reported;
      // eslint-disable-next-line no-console
      runInDevMode(() => console.log(`[Axios] Image Upload Progress: ${reported}%`));
    },
    stop: () => clearTimeout(timer),
  };
}
