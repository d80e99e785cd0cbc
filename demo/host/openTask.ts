import { AppRegistryComponent } from '@/app/AppRegistryComponent';
import { openables } from './openables';
import { getTaskSurveyId } from './surveyIds';
import { openOver } from './usePhone';

/** Opens what a task of the shop asks for; afterwards the shop's home is there again. */
export function openTask(name: string): void {
  const props = openables.find((openable) => openable.name === name)?.props;
  const isAboutPhotos = name === AppRegistryComponent.IMAGE_RECOGNITION_HOME_SCREEN;
  const survey = isAboutPhotos && { surveyId: getTaskSurveyId() };
  openOver(name, JSON.stringify({ ...props, ...survey }));
}
