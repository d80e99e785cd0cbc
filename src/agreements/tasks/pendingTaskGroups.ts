import type { AgreementTaskGroup } from '@/agreements/api/agreementRecords';
import { Survey } from '@/services/host/hostModules';

/** The groups with the surveys that are still pending on this phone; a group may end up empty. */
export async function keepPendingSurveys(
  groups: AgreementTaskGroup[],
): Promise<AgreementTaskGroup[]> {
  const surveyIds = groups.flatMap(({ surveys }) => surveys.map(({ survey_id }) => survey_id));
  if (surveyIds.length === 0) return groups;
  const pending = new Set((await Survey.filterPendingSurveys(surveyIds)).map(String));
  return groups.map((group) => ({
    ...group,
    surveys: group.surveys.filter(({ survey_id }) => pending.has(String(survey_id))),
  }));
}

/** The group with the surveys that are still pending, or null when none is. */
export async function keepPendingTasks(
  group: AgreementTaskGroup | null,
): Promise<AgreementTaskGroup | null> {
  if (!group) return null;
  // Surveys are numbered before the answered ones are left out, so that each keeps its number.
  const [pending] = await keepPendingSurveys([labelSurveys(group)]);
  return pending.surveys.length > 0 ? pending : null;
}

const labelSurveys = (group: AgreementTaskGroup): AgreementTaskGroup => ({
  ...group,
  surveys: group.surveys.map((survey, position) => ({
    ...survey,
    survey_label: survey.survey_label || `${group.agreement_subtype_description} ${position + 1}`,
  })),
});
