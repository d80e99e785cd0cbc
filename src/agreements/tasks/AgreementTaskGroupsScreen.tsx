import { useNavigation } from '@react-navigation/native';
import type { AgreementTaskGroup } from '@/agreements/api/agreementRecords';
import { useAgreementDetailsListApi } from '@/agreements/tasks/taskGroupQueries';
import { TaskScreen } from '@/agreements/tasks/TaskScreen';
import { useOpenSurvey } from '@/agreements/tasks/useOpenSurvey';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';

/** The details of an agreement, each with the number of surveys that are still to be answered. */
export function AgreementTaskGroupsScreen() {
  const { surveyCategoryId } =
    useRouteParams<typeof NavigationRoutes.AGREEMENT_TASK_GROUPS_SCREEN>();
  const { state, ...list } = useAgreementDetailsListApi(surveyCategoryId);
  const navigation = useNavigation();
  const openSurvey = useOpenSurvey();
  useBackToNativeBackHandler();

  const open = ({ id, surveys }: AgreementTaskGroup) => {
    if (surveys.length === 1) openSurvey(surveys[0].survey_id);
    if (surveys.length > 1) {
      navigation.navigate(NavigationRoutes.AGREEMENT_TASKS_SCREEN, { agreementDetailsId: id });
    }
  };
  const rows = (state.data ?? []).map((group) => ({
    id: group.id,
    title: group.agreement_subtype_description,
    quantity: group.surveys.length,
    onPress: () => open(group),
  }));
  return <TaskScreen {...list} state={state.state} rows={rows} />;
}
