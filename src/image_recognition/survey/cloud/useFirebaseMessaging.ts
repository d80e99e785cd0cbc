import { auditFirebase } from '@/image_recognition/survey/cloud/auditFirebase';
import { pushMessages } from '@/platform/cloud/pushMessages';
import { getErrorMessage } from '@/services/getErrorMessage';

/** The device's address for push messages; null when it can't receive any. */
export async function getFCMToken(): Promise<string | null> {
  try {
    return pushMessages.isRegistered() ? await pushMessages.getToken() : null;
  } catch (error) {
    auditFirebase.error(`Error on getFCMToken - ${getErrorMessage(error)}`);
    return null;
  }
}

const operations = { getFCMToken };

export const useFirebaseMessaging = () => operations;
