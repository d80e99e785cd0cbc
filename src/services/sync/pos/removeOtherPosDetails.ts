import type { Realm } from '@/database/Realm';
import { PosDetailsSchemaName } from '@/database/schemas/posDetails';
import { delay } from '@/platform/delay';

const IDS_A_TURN = 5000;
const SHOPS_A_TURN = 500;

/**
 * Removes the points of sale that a complete sync did not name: a few at a time, so that the app
 * still reacts to the user. Stops when another sync has started.
 */
export async function removeOtherPosDetails(
  realm: Realm,
  namedIds: ReadonlySet<number>,
  isCurrent: () => boolean,
): Promise<void> {
  // A point of sale without an id could be any of the stored ones, so all of them stay.
  if (![...namedIds].every(Number.isInteger)) return;

  const stored = realm.objects(PosDetailsSchemaName).only('id');
  let ids = [-Infinity];
  while (ids.length > 0) {
    await delay(0);
    if (!isCurrent()) return;
    const next = stored.filtered('id > $0 SORT(id ASC)', ids[ids.length - 1]);
    ids = next.slice(0, IDS_A_TURN).map(({ id }) => id);

    const others = ids.filter((id) => !namedIds.has(id));
    for (let start = 0; start < others.length; start += SHOPS_A_TURN) {
      await delay(0);
      if (!isCurrent()) return;
      realm.write(() => {
        for (const id of others.slice(start, start + SHOPS_A_TURN)) {
          realm.delete(PosDetailsSchemaName, id);
        }
      });
    }
  }
}
