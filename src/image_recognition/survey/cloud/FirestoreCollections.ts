export const FirestoreCollections = {
  COLLECTION_USER_APP: 'userApp',
  COLLECTION_QUERY: 'query',
  COLLECTION_DASH_DATA: 'dashData',
} as const;
