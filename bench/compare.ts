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
 * Measures both in turns and prints the best of each, which other work on the machine disturbs
 * least. A broken limit fails the run.
 */
export function compare({ name, limit, rounds, ours, floor }: Comparison): void {
  let [bestOurs, bestFloor] = [Infinity, Infinity];
  for (let round = 0; round < rounds; round += 1) {
    bestFloor = Math.min(bestFloor, millisecondsOf(floor));
    bestOurs = Math.min(bestOurs, millisecondsOf(ours));
  }
  const ratio = bestOurs / bestFloor;
  const figures = `ours=${bestOurs.toFixed(2)}ms floor=${bestFloor.toFixed(2)}ms`;
  console.log(`${name} ${figures} ratio=${ratio.toFixed(2)}`);
  if (ratio > limit) {
    console.error(`${name} takes more than ${limit} times the floor`);
    process.exitCode = 1;
  }
}
