interface Figure {
  name: string;
  /** The highest allowed ratio between our time and the floor's. */
  limit: number;
  /** Our time in milliseconds, the same unit as `floor`. */
  ours: number;
  floor: number;
}

/** Prints a figure in one line. A broken limit fails the run. */
export function report({ name, limit, ours, floor }: Figure): void {
  const ratio = ours / floor;
  const figures = `ours=${ours.toFixed(2)}ms floor=${floor.toFixed(2)}ms`;
  console.log(`${name} ${figures} ratio=${ratio.toFixed(2)}`);
  if (ratio > limit) {
    console.error(`${name} takes more than ${limit} times the floor`);
    process.exitCode = 1;
  }
}
