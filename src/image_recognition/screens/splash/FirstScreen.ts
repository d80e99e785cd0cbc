import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import type { mockSurvey } from '@/image_recognition/screens/splash/development/mockSurvey';

/** Where a session begins. */
export type FirstScreen =
  /** A developer's: the result of a survey that was never photographed here. */
  | { name: 'result'; survey: NonNullable<Awaited<ReturnType<typeof mockSurvey>>> }
  /** The item is answered already. */
  | { name: 'warning'; survey: SurveyRecord }
  | { name: 'onboarding' }
  /** There are photos from before. */
  | { name: 'validation' }
  | { name: 'homeOrCamera' };
