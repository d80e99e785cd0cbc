import { reportDamage } from '@/database/damageReport';
import { Realm } from '@/database/Realm';
import { realmConfig } from '@/database/realmConfig';
import { rescueRecords } from '@/database/rescueRecords';
import { ImageRecognitionSurveySchemaName } from '@/database/schemas/imageRecognition';
import { openKeyValueStore } from '@/platform/storage/keyValue';
import { openSqlite, putSqliteAside } from '@/platform/storage/sqlite';

/** What SQLite says of a file that it will never be able to open. */
const DAMAGE = /file is not a database|database disk image is malformed|malformed database schema/;

/** Finds the surveys that still have something to send, as the syncs do. */
const PENDING = "sentAt == null OR (resultLevel == 'EDIT' AND sendEditAt == null)";

/** Names a damaged file from before its renaming until its surveys are copied. */
const UNRESCUED = 'database.unrescued';
/** Names the damaged file whose copying has begun before. */
const RESCUE_TRIED = 'database.rescueTried';

let opening: Promise<Realm> | undefined;

/** The open store, one for all callers; after a failure to open, the next call tries again. */
export function getRealm(): Promise<Realm> {
  opening ??= open()
    .catch(replaceDamagedStore)
    .then(rescue)
    .catch((error) => {
      opening = undefined;
      throw error;
    });
  return opening;
}

async function open(): Promise<Realm> {
  const damaged = openKeyValueStore().getString(UNRESCUED);
  // Each opening repeats the renaming, in case the app ended before it was finished.
  if (damaged) await putSqliteAside(damaged);
  const realm = new Realm(await openSqlite(), realmConfig);
  try {
    // The syncs read these fields, too: if one bad page let that fail, no survey would ever be sent.
    realm.objects(ImageRecognitionSurveySchemaName).filtered(PENDING).only('deadLettered').slice();
  } catch (error) {
    if (DAMAGE.test(String(error))) throw error;
  }
  return realm;
}

/** Without a new store, no survey could ever be finished on this phone again. */
async function replaceDamagedStore(error: unknown): Promise<Realm> {
  if (!DAMAGE.test(String(error))) throw error;
  const name = `damaged-${Date.now()}.db`;
  openKeyValueStore().set(UNRESCUED, name);
  const realm = await open();
  reportDamage(`The local store was damaged and is now ${name}; a new one is begun: ${error}`);
  return realm;
}

/**
 * Copies the surveys of a damaged file. Never throws: whatever that file holds, the new store opens.
 * The next start repeats what failed or was cut off; only once, as reading the file may end the app.
 */
async function rescue(realm: Realm): Promise<Realm> {
  const storage = openKeyValueStore();
  const name = storage.getString(UNRESCUED);
  if (!name) return realm;
  if (storage.getString(RESCUE_TRIED) === name) storage.remove(UNRESCUED);
  storage.set(RESCUE_TRIED, name);
  try {
    const count = await rescueRecords(name, realm);
    storage.remove(UNRESCUED);
    reportDamage(`Surveys copied from ${name} into the new store: ${count}`);
  } catch (error) {
    reportDamage(`No survey could be copied from ${name} into the new store: ${error}`);
  }
  return realm;
}
