/** Nothing to start yet: no survey can be taken. */
export function initSurveysSync(_isBackground = false): void {}
