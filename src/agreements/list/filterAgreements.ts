import type { PosWithAgreements } from '@/agreements/api/agreementRecords';
import { containsText } from '@/agreements/components/containsText';

interface AgreementsFilter {
  /** The ids of today's points of sale; when empty, all points of sale stay in the list. */
  itinerary: Set<number>;
  /** Searched in the names of the points of sale and of their agreements. */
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
