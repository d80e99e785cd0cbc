import type { ApolloClient } from '@apollo/client';
import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';
import { clientManager } from '@/image_recognition/survey/graphql/clientManager';
import { requireTenant } from '@/image_recognition/survey/repository/requireTenant';
import { ImageRecognitionModule } from '@/services/host/ImageRecognitionModule';

/**
 * The client for the account that is logged in now. For a stored survey, name its tenant: this
 * fails when another tenant is logged in.
 */
export async function getClientManager(tenant?: string): Promise<ApolloClient> {
  const { apiKey = '', appSync = '' }: IRConfigs = await ImageRecognitionModule.getConfigs();
  // Checked last, because the account can change while the host reads its configuration.
  if (tenant !== undefined) await requireTenant(tenant);
  return clientManager.getInstance({ apiKey, appSyncAddress: appSync });
}
