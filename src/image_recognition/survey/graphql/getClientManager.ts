import type { ApolloClient } from '@apollo/client';
import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';
import { clientManager } from '@/image_recognition/survey/graphql/clientManager';
import { requireTenant } from '@/image_recognition/survey/repository/requireTenant';
import { ImageRecognitionModule } from '@/services/host/ImageRecognitionModule';

/**
 * The client of the account that the host has now. Whoever sends a stored survey names its tenant:
 * for anybody else's account there is no client.
 */
export async function getClientManager(tenant?: string): Promise<ApolloClient> {
  const { apiKey = '', appSync = '' }: IRConfigs = await ImageRecognitionModule.getConfigs();
  // Only now: the host may have changed the account while it gave its configuration.
  if (tenant !== undefined) await requireTenant(tenant);
  return clientManager.getInstance({ apiKey, appSyncAddress: appSync });
}
