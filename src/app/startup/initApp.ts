import { checkForcedDisconnection } from '@/app/startup/checkForcedDisconnection';
import { initInstana } from '@/app/startup/initInstana';
import { runStartStep } from '@/app/startup/runStartStep';
import { startImageRecognitionEventListener } from '@/app/startup/startImageRecognitionEventListener';
import { watchReconnection } from '@/app/startup/watchReconnection';
import { getLanguageConfigurations } from '@/image_recognition/state/language/getLanguageConfigurations';
import { forgetRunningModule } from '@/image_recognition/state/foreground/appState';
import { settleInterruptedFinishing } from '@/image_recognition/survey/photos/finishWithPhotos';
import { initFirebaseMessaging } from '@/image_recognition/survey/push/initFirebaseMessaging';
import { initSurveysSync } from '@/image_recognition/survey/sync/initSurveysSync';
import { initNetworkListener } from '@/services/host/initNetworkListener';
import { setPreferredLanguageSource } from '@/services/rest/preferredLanguage';

const STEPS: (() => unknown)[] = [
  // First of all: the next steps can start a surveys sync.
  forgetRunningModule,
  watchReconnection,
  checkForcedDisconnection,
  settleInterruptedFinishing,
  () => initSurveysSync(),
  startImageRecognitionEventListener,
  initFirebaseMessaging,
  initInstana,
  initNetworkListener,
];

/** Starts what belongs to no screen. Each step goes on by itself, and the next doesn't wait. */
export function initApp(): void {
  setPreferredLanguageSource(() => getLanguageConfigurations().language);
  STEPS.forEach(runStartStep);
}
