import { firebaseAppService } from '@/image_recognition/survey/cloud/FirebaseAppService';
import { FirestoreCollections } from '@/image_recognition/survey/cloud/FirestoreCollections';

interface QueryResult {
  tenant: string;
  queryName: string;
  userName: string;
  result: {
    title: string;
    tenant: string;
    userId: string;
    userLogin: string;
    filterApplied: string;
    /** The records as JSON text. */
    result: string;
    date: string;
  };
}

export async function saveQueryResult(query: QueryResult): Promise<void> {
  const { tenant, queryName, userName, result } = query;
  const store = await firebaseAppService.getFirestore();
  await store
    .getCollection(FirestoreCollections.COLLECTION_QUERY, tenant, queryName)
    .save(userName, result);
}
