import { getTenant } from '@/image_recognition/state/records/getTenant';
import { firebaseAppService } from '@/image_recognition/survey/cloud/FirebaseAppService';
import { FirestoreCollections } from '@/image_recognition/survey/cloud/FirestoreCollections';
import type { CloudCollection } from '@/platform/cloud/DocumentCloud';

/** The documents that describe one user of the app. */
export async function getUserCollection(
  tenantName: string,
  userName: string,
): Promise<CloudCollection> {
  const tenant = getTenant(tenantName);
  const store = await firebaseAppService.getFirestore();
  return store.getCollection(FirestoreCollections.COLLECTION_USER_APP, tenant, userName);
}
