/** The same direction in [−180, 180). */
export const wrapAngle = (degrees: number): number => ((((degrees + 180) % 360) + 360) % 360) - 180;
