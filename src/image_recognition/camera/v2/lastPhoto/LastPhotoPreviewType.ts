/** The side on which the promoter sees the last photo. */
export const LastPhotoPreviewType = { LEFT: 0, UPPER: 1 } as const;

export type LastPhotoPreviewType = (typeof LastPhotoPreviewType)[keyof typeof LastPhotoPreviewType];
