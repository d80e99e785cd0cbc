import type { NewUserParams } from '@/image_recognition/survey/repository/userParamsRepository';
import { getTenant } from '@/image_recognition/state/records/getTenant';
import { auditFirebase } from '@/image_recognition/survey/cloud/auditFirebase';
import { getUserCollection } from '@/image_recognition/survey/cloud/getUserCollection';
import { getErrorMessage } from '@/services/getErrorMessage';

/** The promoter's parameters as the cloud holds them; the local store checks them. */
export async function getUserParams(
  tenantName: string,
  userName: string,
): Promise<NewUserParams | null> {
  auditFirebase('Start getting user params from Firebase');
  try {
    const collection = await getUserCollection(tenantName, userName);
    const params = await collection.fetch('params');
    return params && { ...params, tenant: getTenant(tenantName), userName };
  } catch (error) {
    auditFirebase.error(
      `Error on getUserParams - tenant: ${tenantName} userName: ${userName} - ${getErrorMessage(error)}`,
    );
    return null;
  }
}
