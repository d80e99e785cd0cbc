import { useAgreementDetailsApi } from '@/agreements/tasks/taskGroupQueries';
import { TaskScreen } from '@/agreements/tasks/TaskScreen';
import { useOpenSurvey } from '@/agreements/tasks/useOpenSurvey';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';

/** The surveys that belong to one detail of an agreement. */
export function AgreementTasksScreen() {
  const { agreementDetailsId } = useRouteParams<typeof NavigationRoutes.AGREEMENT_TASKS_SCREEN>();
  const { state, ...list } = useAgreementDetailsApi(agreementDetailsId);
  const openSurvey = useOpenSurvey();

  const rows = (state.data?.surveys ?? []).map(({ survey_id, survey_label }) => ({
    id: survey_id,
    title: survey_label,
    onPress: () => openSurvey(survey_id),
  }));
  return <TaskScreen {...list} state={state.state} rows={rows} />;
}
