const ROUNDS = 9;

interface Comparison {
  name: string;
  /** How many times the floor's time ours may take. */
  limit: number;
  ours: () => void;
  /** The same work by the barest means. */
  floor: () => void;
}

const millisecondsOf = (work: () => void): number => {
  const start = performance.now();
  work();
  return performance.now() - start;
};

const median = (times: number[]): number => times.sort((a, b) => a - b)[times.length >> 1];

/** Measures both in turns, prints the medians, and fails the run when the limit is broken. */
export function compare({ name, limit, ours, floor }: Comparison): void {
  const times = { ours: [] as number[], floor: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.floor.push(millisecondsOf(floor));
    times.ours.push(millisecondsOf(ours));
  }
  const [ourTime, floorTime] = [median(times.ours), median(times.floor)];
  const ratio = ourTime / floorTime;
  console.log(
    `${name} ours=${ourTime.toFixed(2)}ms floor=${floorTime.toFixed(2)}ms ratio=${ratio.toFixed(2)}`,
  );
  if (ratio > limit) {
    console.error(`${name} may take ${limit} times the floor`);
    process.exitCode = 1;
  }
}
