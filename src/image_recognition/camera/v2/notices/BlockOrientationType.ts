/** Which protocol asks for another holding of the phone. */
export const BlockOrientationType = { FREEZER: 0, INSUFFICIENT: 1 } as const;

export type BlockOrientationType = (typeof BlockOrientationType)[keyof typeof BlockOrientationType];
