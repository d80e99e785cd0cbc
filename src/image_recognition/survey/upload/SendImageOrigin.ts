/** Which kind of work uploads a photo. */
export const SendImageOrigin = { SYNC: 0, PHOTO_VALIDATION: 1 } as const;

export type SendImageOrigin = (typeof SendImageOrigin)[keyof typeof SendImageOrigin];
