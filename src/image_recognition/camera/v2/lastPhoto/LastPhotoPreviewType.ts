/** Where the last photo lies, as the promoter holds the phone. */
export const LastPhotoPreviewType = { LEFT: 0, UPPER: 1 } as const;

export type LastPhotoPreviewType = (typeof LastPhotoPreviewType)[keyof typeof LastPhotoPreviewType];
