import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { writeHostLog } from '@/image_recognition/state/audit/writeHostLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import {
  irBackgroundTraceId,
  irForegroundTraceId,
} from '@/image_recognition/state/signals/sessionSignals';
import { isIRModuleRunningInForeground } from '@/image_recognition/state/foreground/isIRModuleRunningInForeground';

/** The trace id of the given context, or without one of the context that runs now. */
export function getIRTraceID(context?: SessionContext): string | null {
  if (context) return readTraceId(context);

  const traceId = readTraceId(
    isIRModuleRunningInForeground() ? SessionContext.FOREGROUND : SessionContext.BACKGROUND,
  );
  if (!traceId) {
    writeHostLog(
      'audit',
      `[${LoggerModules.IR_TRACE_ID}]  - ERROR - Warning: traceId is empty for context=auto-detect`,
    );
  }
  return traceId;
}

const readTraceId = (context: SessionContext) =>
  (context === SessionContext.BACKGROUND ? irBackgroundTraceId : irForegroundTraceId).get();
