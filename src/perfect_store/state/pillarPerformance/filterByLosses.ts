/** Chooses among conditions and groups. */
export type ItemFilter = (item: { reachedTarget: boolean }) => boolean;

export const filterByLosses: ItemFilter = ({ reachedTarget }) => !reachedTarget;
