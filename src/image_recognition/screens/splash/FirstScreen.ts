import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import type { mockSurvey } from '@/image_recognition/screens/splash/development/mockSurvey';

/** The screen on which a session begins. */
export type FirstScreen =
  /** For developers: the result of a survey that wasn't photographed on this phone. */
  | { name: 'result'; survey: NonNullable<Awaited<ReturnType<typeof mockSurvey>>> }
  /** The survey item has already been answered. */
  | { name: 'warning'; survey: SurveyRecord }
  | { name: 'onboarding' }
  /** The phone still holds photos of this item. */
  | { name: 'validation' }
  | { name: 'homeOrCamera' };
