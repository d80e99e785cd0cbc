import { SessionContext } from '@/image_recognition/state/enums/session';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import {
  irBackgroundTraceId,
  irForegroundTraceId,
} from '@/image_recognition/state/signals/sessionSignals';

/** Gives the context a new trace id, and answers the id once audit lines carry it. */
export async function createIRTraceID(
  context: SessionContext = SessionContext.FOREGROUND,
): Promise<string> {
  const suffix = Math.random().toString(36).slice(2, 10);
  const traceId = `ir-${context}-${Date.now()}-${suffix}`;
  const signal = context === SessionContext.FOREGROUND ? irForegroundTraceId : irBackgroundTraceId;
  await onNextTick(() => signal.set(traceId));
  return traceId;
}
