/** Binary fractions miss decimal ones: 100 × 0.29 falls just below 29, and a floor would make it 28. */
export const roundNoiseAway = (value: number): number => Number(value.toPrecision(12));
