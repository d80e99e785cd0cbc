import { report } from './report';

interface Comparison {
  name: string;
  /** How many times the floor's time ours may take. */
  limit: number;
  rounds: number;
  ours: () => unknown;
  /** The same work by the barest means. */
  floor: () => unknown;
}

const millisecondsOf = (work: () => unknown): number => {
  const start = performance.now();
  work();
  return performance.now() - start;
};

/**
 * Measures both in turns and reports the best of each, which other work on the machine disturbs
 * least.
 */
export function compare({ name, limit, rounds, ours, floor }: Comparison): void {
  let [bestOurs, bestFloor] = [Infinity, Infinity];
  for (let round = 0; round < rounds; round += 1) {
    bestFloor = Math.min(bestFloor, millisecondsOf(floor));
    bestOurs = Math.min(bestOurs, millisecondsOf(ours));
  }
  report({ name, limit, ours: bestOurs, floor: bestFloor });
}
