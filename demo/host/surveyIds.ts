import { surveyItem } from '../data/surveyItem';

const NEXT = 'stand-in-host/next-survey';
const TASK = 'stand-in-host/task';

/** The id of a survey that has no photos yet. */
export function takeSurveyId(): number {
  const id = Number(localStorage.getItem(NEXT) ?? surveyItem.surveyId);
  localStorage.setItem(NEXT, String(id + 1));
  return id;
}

/** The id of the survey behind the shop's task, the same one until its result is handed over. */
export function getTaskSurveyId(): number {
  const id = Number(localStorage.getItem(TASK)) || takeSurveyId();
  localStorage.setItem(TASK, String(id));
  return id;
}

export function finishSurvey(id: unknown): void {
  if (localStorage.getItem(TASK) === String(id)) localStorage.removeItem(TASK);
}
