import { getRealm } from '@/database/getRealm';
import type { RecordName, StoredRecord } from '@/database/recordNames';
import { auditRepositoryError } from '@/image_recognition/survey/repository/auditRepositoryError';

/** Runs a query that came from outside; a name or a filter that the store refuses finds nothing. */
export async function filterObjects(
  collectionName: string,
  filter: string,
): Promise<StoredRecord<RecordName>[]> {
  try {
    const realm = await getRealm();
    return realm
      .objects(collectionName as RecordName)
      .filtered(filter)
      .slice();
  } catch (error) {
    auditRepositoryError(
      `Error on filtering objects - CollectionName: ${collectionName} - Filter: ${filter} - Error: ${error}`,
    );
    return [];
  }
}
