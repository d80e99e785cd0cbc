import { getTutorialSeenKey } from '@/image_recognition/camera/tutorial/getTutorialSeenKey';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';

/** As it is now; a later change draws nothing again. */
export const useTutorialSeen = (tutorialId: string): boolean =>
  keyValueStorage.getBoolean(getTutorialSeenKey(tutorialId)) === true;
