interface Waiting {
  turn: number;
  run(): void;
}

const waiting: Waiting[] = [];
let lastTurn = 0;

/**
 * Runs the work after the current step, in the order of the calls, and answers its result. Android
 * runs timers that end in the same millisecond in any order, so a bare `setTimeout` won't do.
 */
export function onNextTick<Result>(work: () => Result): Promise<Result> {
  return new Promise((resolve, reject) => {
    const turn = ++lastTurn;
    const run = () => {
      try {
        resolve(work());
      } catch (error) {
        reject(error);
      }
    };
    waiting.push({ turn, run });
    setTimeout(() => {
      while (waiting.length > 0 && waiting[0].turn <= turn) waiting.shift()?.run();
    }, 0);
  });
}
