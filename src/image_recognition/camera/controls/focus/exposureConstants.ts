export const EXPOSURE_STEP = 0.1;

/**
 * Lifting the finger from the slider can also count as a tap, so taps are ignored for this long.
 */
export const EXPOSURE_INTERACTION_DEBOUNCE_MS = 300;
