import { AppRegistryComponent } from '@/app/AppRegistryComponent';
import { openables } from './openables';
import { getTaskSurveyId } from './surveyIds';
import { openOver } from './usePhone';

/** Opens the screen for one of the shop's tasks, from which the user returns to the shop's home. */
export function openTask(name: string): void {
  const props = openables.find((openable) => openable.name === name)?.props;
  const isAboutPhotos = name === AppRegistryComponent.IMAGE_RECOGNITION_HOME_SCREEN;
  const survey = isAboutPhotos && { surveyId: getTaskSurveyId() };
  openOver(name, JSON.stringify({ ...props, ...survey }));
}
