import type { ApolloClient } from '@apollo/client';
import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';
import { clientManager } from '@/image_recognition/survey/graphql/clientManager';
import { ImageRecognitionModule } from '@/services/host/ImageRecognitionModule';

/** The client of the account that the host has now. */
export async function getClientManager(): Promise<ApolloClient> {
  const { apiKey = '', appSync = '' }: IRConfigs = await ImageRecognitionModule.getConfigs();
  return clientManager.getInstance({ apiKey, appSyncAddress: appSync });
}
