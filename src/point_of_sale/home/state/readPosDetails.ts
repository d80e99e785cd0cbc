import { getRealm } from '@/database/getRealm';
import { PosDetailsSchemaName } from '@/database/schemas/posDetails';

/** The shop as the last sync stored it, for when the host can't answer. */
export async function readPosDetails(posId: number) {
  const realm = await getRealm();
  return realm.objects(PosDetailsSchemaName).filtered('id == $0', posId).at(0);
}
