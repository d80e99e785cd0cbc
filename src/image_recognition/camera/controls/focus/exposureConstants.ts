export const EXPOSURE_STEP = 0.1;

/** The end of a touch of the slider can count as a tap as well. */
export const EXPOSURE_INTERACTION_DEBOUNCE_MS = 300;
