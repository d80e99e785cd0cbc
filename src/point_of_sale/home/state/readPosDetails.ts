import { getRealm } from '@/database/getRealm';
import { PosDetailsSchemaName } from '@/database/schemas/posDetails';

/** What the last sync stored of the shop, for when the host can't answer. */
export async function readPosDetails(posId: number) {
  const realm = await getRealm();
  return realm.objects(PosDetailsSchemaName).filtered('id == $0', posId).at(0);
}
