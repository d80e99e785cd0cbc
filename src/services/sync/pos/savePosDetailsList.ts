import { InvalidRecordError } from '@/database/InvalidRecordError';
import type { Realm } from '@/database/Realm';
import { type NewPosDetailsRecord, PosDetailsSchemaName } from '@/database/schemas/posDetails';
import { Logger } from '@/services/host/hostModules';

/** Overwrites the stored points of sale. If the store refuses a new record, the old one stays. */
export function savePosDetailsList(realm: Realm, shops: readonly NewPosDetailsRecord[]): void {
  realm.write(() => {
    for (const shop of shops) {
      try {
        realm.create(PosDetailsSchemaName, shop, 'modified');
      } catch (error) {
        if (!(error instanceof InvalidRecordError)) throw error;
        Logger.audit(`[RN] error saving pos: ${shop.name}; ${error}`, PosDetailsSchemaName);
      }
    }
  });
}
