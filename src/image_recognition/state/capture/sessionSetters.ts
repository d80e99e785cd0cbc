import type { SensorOrientation } from '@/image_recognition/state/enums/camera';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import {
  currentSurveyPk,
  expectedTotalModules,
  irParams,
  sensorOrientation,
} from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';

export const storeIrParams = (params: IRParams): void => setSignalAsync(irParams, params);

export const storeCurrentSurveyPk = (surveyPk: string | null): void =>
  setSignalAsync(currentSurveyPk, surveyPk);

export const updateExpectedTotalModules = (count: number | null): void =>
  setSignalAsync(expectedTotalModules, count);

export const updateSensorOrientationUseCase = (orientation: SensorOrientation): void =>
  setSignalAsync(sensorOrientation, orientation);
