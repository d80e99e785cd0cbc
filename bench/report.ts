interface Figure {
  name: string;
  /** How many times the floor's time ours may take. */
  limit: number;
  /** Both in milliseconds. */
  ours: number;
  floor: number;
}

/** Prints one line a figure; a broken limit fails the run. */
export function report({ name, limit, ours, floor }: Figure): void {
  const ratio = ours / floor;
  const figures = `ours=${ours.toFixed(2)}ms floor=${floor.toFixed(2)}ms`;
  console.log(`${name} ${figures} ratio=${ratio.toFixed(2)}`);
  if (ratio > limit) {
    console.error(`${name} takes more than ${limit} times the floor`);
    process.exitCode = 1;
  }
}
