import type { PosWithAgreements } from '@/agreements/api/agreementRecords';
import { containsText } from '@/agreements/components/containsText';

interface AgreementsFilter {
  /** Today's points of sale; all of them when it is empty. */
  itinerary: Set<number>;
  /** In the name of the point of sale or of one of its agreements. */
  text: string;
  isSorted: boolean;
}

export function filterAgreements(
  list: PosWithAgreements[],
  { itinerary, text, isSorted }: AgreementsFilter,
): PosWithAgreements[] {
  const found = list.filter(
    ({ pdvId, pdvName, agreements }) =>
      (itinerary.size === 0 || itinerary.has(pdvId)) &&
      [pdvName, ...agreements.map(({ campaign_name }) => campaign_name)].some((name) =>
        containsText(name, text),
      ),
  );
  return isSorted
    ? found.sort((first, second) => first.pdvName.localeCompare(second.pdvName))
    : found;
}
