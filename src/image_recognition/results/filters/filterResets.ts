import type { ResultScreenFilter } from '@/image_recognition/state/results/ResultScreenFilter';
import {
  updateResultScreenFilters,
  updateTemporaryResultScreenFilters,
} from '@/image_recognition/state/results/resultScreenSetters';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { coverTouches } from '@/services/coverTouches';
import { createSignal } from '@/services/createSignal';

/** How often the filters were reset: the search field drops what it hasn't handed on before. */
export const filterResets = createSignal(0);

/** Gives up filters, chosen ones that aren't applied yet included. */
export function resetFilters(filter: Partial<ResultScreenFilter>): void {
  updateResultScreenFilters(filter);
  updateTemporaryResultScreenFilters(filter);
  // Products come to light below the button that was pressed.
  coverTouches();
  onNextTick(() => filterResets.set(filterResets.get() + 1));
}
