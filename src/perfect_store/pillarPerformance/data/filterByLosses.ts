/** Decides which conditions and groups are shown. */
export type ItemFilter = (item: { reachedTarget: boolean }) => boolean;

export const filterByLosses: ItemFilter = ({ reachedTarget }) => !reachedTarget;
