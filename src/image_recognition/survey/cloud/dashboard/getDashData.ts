import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import { showErrorToast } from '@/ui/toasts/toasts';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { auditFirebase } from '@/image_recognition/survey/cloud/auditFirebase';
import {
  historyDataRecord,
  type Dashboard,
} from '@/image_recognition/survey/cloud/dashboard/DashData';
import {
  getDashboardCopy,
  saveDashboardCopy,
} from '@/image_recognition/survey/cloud/dashboard/dashboardCopy';
import { parseFromFirestoreResponseToDashData } from '@/image_recognition/survey/cloud/dashboard/parseFromFirestoreResponseToDashData';
import { firebaseAppService } from '@/image_recognition/survey/cloud/FirebaseAppService';
import { FirestoreCollections } from '@/image_recognition/survey/cloud/FirestoreCollections';

/** The dashboard from the cloud, or else the phone's copy; null when there is neither. */
export async function getDashData(tenant: string, userName: string): Promise<Dashboard | null> {
  const user = `${tenant.toLowerCase()}/${userName}`;
  auditFirebase('Start getting dash data from Firebase');
  try {
    const dashboard = await fetchDashboard(tenant, userName);
    if (dashboard) saveDashboardCopy(user, dashboard);
    auditFirebase('Finished getting dash data from Firebase');
    return dashboard ?? getDashboardCopy(user);
  } catch (error) {
    auditFirebase.error(
      `Error on getDashData - tenant: ${tenant} userName: ${userName} - ${stringifyForLog(error)}`,
    );
    showErrorToast({
      customMessage: i18n.t(
        Resources.RI_MY_PERFORMANCE_ERROR_WHILE_LOADING_FIREBASE_DATA_TOAST_MESSAGE,
      ),
    });
    const copy = getDashboardCopy(user);
    return copy.dashData && copy.historyData ? copy : null;
  }
}

/** Answers null when one of the two documents is missing. */
async function fetchDashboard(tenant: string, userName: string): Promise<Dashboard | null> {
  const store = await firebaseAppService.getFirestore();
  const collection = store.getCollection(
    FirestoreCollections.COLLECTION_DASH_DATA,
    tenant,
    userName,
  );
  const dashData = await collection.fetch('dashData');
  const history = await collection.fetch('history');
  if (!dashData || !history) return null;
  return {
    dashData: parseFromFirestoreResponseToDashData(dashData),
    historyData: historyDataRecord.parse(history),
  };
}
