import type { SizeField } from '@/image_recognition/results/details/values/ResultFormValues';

type PresenceField = Extract<SizeField, `presence${string}`>;
export type MeasureField = Exclude<SizeField, PresenceField>;

/** One kind of place, and the fields that say how much of the product stands there. */
export interface SizeGroup {
  presence: PresenceField;
  measures: { facingCm: MeasureField; facingLinear: MeasureField; facing: MeasureField };
}

export const SHELF: SizeGroup = {
  presence: 'presenceShelf',
  measures: { facingCm: 'facingCm', facingLinear: 'facingLinear', facing: 'facing' },
};

export const PALLET: SizeGroup = {
  presence: 'presencePallet',
  measures: {
    facingCm: 'facingCmPallet',
    facingLinear: 'facingLinearPallet',
    facing: 'facingPallet',
  },
};

export const TOTAL: SizeGroup = {
  presence: 'presenceTotal',
  measures: {
    facingCm: 'facingCmTotal',
    facingLinear: 'facingLinearTotal',
    facing: 'facingTotal',
  },
};

/** Where a product stands that has left the shelf, or the pallet. */
export const getOtherPlace = (place: SizeGroup): SizeGroup => (place === SHELF ? PALLET : SHELF);

/** The groups of the form. Whoever counts in total isn't asked for shelves and pallets as well. */
export function getShownGroups(isVisible: (field: SizeField) => boolean): SizeGroup[] {
  const hasMeasure = ({ measures }: SizeGroup) => Object.values(measures).some(isVisible);
  if (isVisible(TOTAL.presence) || hasMeasure(TOTAL)) return [TOTAL];
  if (!hasMeasure(SHELF) && !hasMeasure(PALLET)) return [];
  return [SHELF, PALLET].filter((group) => isVisible(group.presence) || hasMeasure(group));
}
