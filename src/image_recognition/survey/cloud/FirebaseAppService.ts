import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { auditFirebase } from '@/image_recognition/survey/cloud/auditFirebase';
import {
  firebaseConfig,
  firebaseCredentials,
} from '@/image_recognition/survey/cloud/firebaseConfig';
import type {
  CloudApp,
  CloudCredentials,
  CloudDocumentStore,
} from '@/platform/cloud/DocumentCloud';
import { cloudDocuments } from '@/platform/cloud/cloudDocuments';
import { isAndroid } from '@/platform/os';

export class FirebaseAppService {
  private registration?: Promise<CloudApp | null>;

  constructor(private readonly credentials: CloudCredentials) {}

  /**
   * All callers wait for the same registration. The device finds the app by its name even before the
   * registration has ended, but using it that early crashes the process.
   */
  initializeApp(): Promise<CloudApp | null> {
    this.registration ??= this.findOrRegisterApp().catch((error) => {
      this.registration = undefined;
      auditFirebase.error(`Error on initializeApp - ${stringifyForLog(error)}`);
      return null;
    });
    return this.registration;
  }

  async getFirestore(): Promise<CloudDocumentStore> {
    try {
      const app = await this.initializeApp();
      if (!app) throw new Error('Firebase app not initialized');
      return cloudDocuments.getStore(app);
    } catch (error) {
      auditFirebase.error(`Error on getFirestore - ${stringifyForLog(error)}`);
      throw error;
    }
  }

  private async findOrRegisterApp(): Promise<CloudApp> {
    const app = cloudDocuments.getApp(firebaseConfig.name);
    if (app) return app;
    auditFirebase('Start initializing Firebase');
    return cloudDocuments.registerApp(firebaseConfig.name, this.credentials);
  }
}

export const firebaseAppService = new FirebaseAppService(
  firebaseCredentials[isAndroid() ? 'android' : 'ios'],
);
