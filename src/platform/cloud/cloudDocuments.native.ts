import { getApp, getApps, initializeApp } from '@react-native-firebase/app';
import { doc, getDoc, getFirestore, setDoc } from '@react-native-firebase/firestore';
import type { DocumentCloud } from '@/platform/cloud/DocumentCloud';
import { joinCloudPath } from '@/platform/cloud/joinCloudPath';

export const cloudDocuments: DocumentCloud = {
  getApp: (appName) => getApps().find(({ name }) => name === appName),
  registerApp: (name, credentials) => initializeApp(credentials, name),
  getStore: ({ name }) => {
    // By default the library also keeps the documents on the device.
    const store = getFirestore(getApp(name));
    return {
      getCollection: (...path) => {
        const getReference = (document: string) => doc(store, joinCloudPath([...path, document]));
        return {
          fetch: async (document) => (await getDoc(getReference(document))).data() ?? null,
          save: (document, fields) => setDoc(getReference(document), fields),
          merge: (document, fields) => setDoc(getReference(document), fields, { merge: true }),
        };
      },
    };
  },
};
