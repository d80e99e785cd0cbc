import type { SurveyRecord } from '@/database/schemas/imageRecognition';

/** Filters are plain texts; naming their fields through this lets the compiler check the names. */
export const getPropertyName = <Name extends keyof SurveyRecord>(name: Name): Name => name;
