/**
 * Nothing to start yet: no survey can be taken. With the background switch on, the promise ends
 * with the pass that it starts.
 */
export const initSurveysSync: (isBackground?: boolean) => Promise<void> = async () => {};
