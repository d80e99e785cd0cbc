/** The protocol that needs the phone to be held differently. */
export const BlockOrientationType = { FREEZER: 0, INSUFFICIENT: 1 } as const;

export type BlockOrientationType = (typeof BlockOrientationType)[keyof typeof BlockOrientationType];
