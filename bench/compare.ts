import { report } from './report';

interface Comparison {
  name: string;
  /** The highest allowed ratio between our time and the floor's. */
  limit: number;
  rounds: number;
  ours: () => unknown;
  /** The same work done in the simplest possible way. */
  floor: () => unknown;
}

const millisecondsOf = (work: () => unknown): number => {
  const start = performance.now();
  work();
  return performance.now() - start;
};

/**
 * Measures both in turns and reports the best time of each, since that is disturbed least by other
 * work on the machine.
 */
export function compare({ name, limit, rounds, ours, floor }: Comparison): void {
  let [bestOurs, bestFloor] = [Infinity, Infinity];
  for (let round = 0; round < rounds; round += 1) {
    bestFloor = Math.min(bestFloor, millisecondsOf(floor));
    bestOurs = Math.min(bestOurs, millisecondsOf(ours));
  }
  report({ name, limit, ours: bestOurs, floor: bestFloor });
}
