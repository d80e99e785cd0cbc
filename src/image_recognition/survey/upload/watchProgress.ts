import type { AxiosProgressEvent } from 'axios';
import { audit } from '@/image_recognition/state/audit/audit';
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
    audit({
      modules: LoggerModules.IR_SEND_IMAGE,
      message: `[Axios] Upload stalled at ${progress} for more than ${DEFAULT_INACTIVITY_TIMEOUT}ms`,
      isError: true,
      traceContext,
    });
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
