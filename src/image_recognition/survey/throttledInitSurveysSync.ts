import type { StartSyncOrigin } from '@/image_recognition/state/enums/StartSyncOrigin';

/** Nothing to send yet: no survey can be taken. */
export const throttledInitSurveysSync: (origin: StartSyncOrigin) => void = () => {};
