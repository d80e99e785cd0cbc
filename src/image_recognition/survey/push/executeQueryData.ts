import { auditMessaging } from '@/image_recognition/survey/push/auditMessaging';
import type { QueryData } from '@/image_recognition/survey/push/MessagingData';
import { saveQueryResult } from '@/image_recognition/survey/push/saveQueryResult';
import { filterObjects } from '@/image_recognition/survey/repository/filterObjects';
import { now } from '@/services/dates/now';
import { getErrorMessage } from '@/services/getErrorMessage';
import { AccessInfo } from '@/services/host/hostModules';

/** Searches the local store, and saves what it finds as a document in the cloud. */
export async function executeQueryData({
  title = '',
  collection = '',
  filter = '',
}: QueryData): Promise<void> {
  try {
    const { username, client, employeeId } = await AccessInfo.currentAccess();
    const records = await filterObjects(collection, filter);
    await saveQueryResult({
      tenant: client,
      queryName: title,
      userName: username,
      result: {
        title,
        tenant: client,
        userId: String(employeeId),
        userLogin: username,
        filterApplied: filter,
        result: JSON.stringify(records),
        date: now().toISOString(),
      },
    });
  } catch (error) {
    auditMessaging.error(`[FILTER_DATA] Error on executeFilterData - ${getErrorMessage(error)}`);
  }
}
