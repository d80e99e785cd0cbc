import { surveyItem } from '../data/surveyItem';

const NEXT = 'stand-in-host/next-survey';
const TASK = 'stand-in-host/task';

/** A survey that nobody has photographed for yet. */
export function takeSurveyId(): number {
  const id = Number(localStorage.getItem(NEXT) ?? surveyItem.surveyId);
  localStorage.setItem(NEXT, String(id + 1));
  return id;
}

/** The survey of the shop's task: the same one until its result is handed over. */
export function getTaskSurveyId(): number {
  const id = Number(localStorage.getItem(TASK)) || takeSurveyId();
  localStorage.setItem(TASK, String(id));
  return id;
}

export function finishSurvey(id: unknown): void {
  if (localStorage.getItem(TASK) === String(id)) localStorage.removeItem(TASK);
}
