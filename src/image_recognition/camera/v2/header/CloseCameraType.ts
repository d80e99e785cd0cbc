/** How the promoter asked to leave the camera. */
export const CloseCameraType = { BACK: 'BACK', CLOSE_BUTTON: 'CLOSE_BUTTON' } as const;

export type CloseCameraType = (typeof CloseCameraType)[keyof typeof CloseCameraType];
