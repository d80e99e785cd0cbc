import { countOutages } from '@/image_recognition/state/foreground/outages';
import { watchConnection } from '@/image_recognition/survey/sync/watchConnection';

export type PassKind = 'surveys' | 'corrections';
type PassEndListener = (kind: PassKind, hasOutage: boolean) => void;

let listener: PassEndListener | undefined;

/** Whoever plans the next pass hears whether one left something behind that nobody had refused. */
export function setPassEndListener(newListener: PassEndListener): void {
  listener = newListener;
}

/** Runs one pass at a time; a start that comes meanwhile is followed by one more pass. */
export function createPasses(kind: PassKind) {
  let running: Promise<void> | undefined;
  let next: (() => Promise<boolean>) | undefined;

  const runAll = async (): Promise<void> => {
    try {
      while (next) {
        const current = next;
        next = undefined;
        const outagesBefore = countOutages();
        const connection = watchConnection();
        const isAllSent = await current();
        connection.stop();
        const hasOutage = countOutages() !== outagesBefore || (await connection.wasCut());
        listener?.(kind, !isAllSent && hasOutage);
      }
    } finally {
      running = undefined;
    }
  };

  return {
    isRunning: () => !!running,

    /**
     * A pass answers whether nothing is left to send; it doesn't fail. The promise ends with the
     * last pass, whoever started it: a phone stops the app at the end of a background task.
     */
    run(pass: () => Promise<boolean>): Promise<void> {
      next = pass;
      running ??= runAll();
      return running;
    },
  };
}
