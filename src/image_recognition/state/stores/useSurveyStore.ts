import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';

interface SurveyStoreData {
  /** The survey's id on the phone, made before the service knows the survey. */
  currentSurveyUid: string | null;
  /** The survey as it was stored when it was finished. */
  currentPersistedSurvey: SurveyRecord | null;
  /** The id of the open survey item, which no sync may send yet. */
  applicationId: string | null;
}

interface SurveyStoreActions {
  setCurrentSurveyUid(uid: string): void;
  setCurrentPersistedSurvey(survey: SurveyRecord | null): void;
  setApplicationId(applicationId: string | null): void;
  reset(): void;
}

export const surveyStoreInitialState: SurveyStoreData = {
  currentSurveyUid: null,
  currentPersistedSurvey: null,
  applicationId: null,
};

const log = (message: string) => auditStore('SurveyStore', message);

export const createSurveyStoreActions: CreateActions<SurveyStoreData, SurveyStoreActions> = (
  update,
  _read,
  store,
) => ({
  setCurrentSurveyUid: (currentSurveyUid) => {
    update({ currentSurveyUid });
    log(`currentSurveyUid has been set to: ${currentSurveyUid}`);
  },
  setCurrentPersistedSurvey: (currentPersistedSurvey) => {
    update({ currentPersistedSurvey });
    log(`currentPersistedSurvey has been set to: ${stringifyForLog(currentPersistedSurvey)}`);
  },
  setApplicationId: (applicationId) => {
    update({ applicationId });
    log(`applicationId has been set to: ${applicationId}`);
  },
  reset: () => {
    update(store.getInitialState(), true);
    log('Survey store has been reset to initial state');
  },
});

export const useSurveyStore = createStore<SurveyStoreData & SurveyStoreActions>(
  (...operations) => ({
    ...surveyStoreInitialState,
    ...createSurveyStoreActions(...operations),
  }),
);
