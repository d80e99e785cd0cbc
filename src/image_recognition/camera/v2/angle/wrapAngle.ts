/** The same direction as an angle from −180 to just below 180 degrees. */
export const wrapAngle = (degrees: number): number => ((((degrees + 180) % 360) + 360) % 360) - 180;
