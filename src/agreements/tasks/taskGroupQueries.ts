import { useQuery } from '@tanstack/react-query';
import type { ServiceId } from '@/agreements/api/agreementRecords';
import {
  getAgreementBySurveyCategory,
  getAgreementDetails,
  getAgreementDetailsList,
} from '@/agreements/api/agreementsApi';
import { useProject } from '@/agreements/api/useProject';
import { keepPendingSurveys, keepPendingTasks } from '@/agreements/tasks/pendingTaskGroups';
import { usePendingCheck } from '@/agreements/tasks/usePendingCheck';

function useAgreementApi(surveyCategoryId: ServiceId) {
  const { clientDomain, projectId } = useProject();
  return useQuery({
    queryKey: ['useAgreementApi', clientDomain, projectId, surveyCategoryId],
    enabled: clientDomain !== '' && projectId !== 0,
    queryFn: () => getAgreementBySurveyCategory(clientDomain, projectId, surveyCategoryId),
  });
}

/** The details of the agreement that belongs to a survey category. */
export function useAgreementDetailsListApi(surveyCategoryId: ServiceId) {
  const { clientDomain, projectId } = useProject();
  const agreement = useAgreementApi(surveyCategoryId);
  const agreementId = agreement.data?.id;
  const details = useQuery({
    queryKey: ['useAgreementDetailsListApi', clientDomain, projectId, agreementId],
    enabled: clientDomain !== '' && projectId !== 0 && !!agreementId,
    queryFn: () => getAgreementDetailsList(clientDomain, projectId, agreementId),
  });
  return usePendingCheck(details, keepPendingSurveys, agreement);
}

/** One detail of an agreement. */
export function useAgreementDetailsApi(agreementDetailsId: ServiceId) {
  const { clientDomain, projectId } = useProject();
  const details = useQuery({
    queryKey: ['useAgreementDetailsApi', clientDomain, projectId, agreementDetailsId],
    enabled: clientDomain !== '' && projectId !== 0,
    queryFn: () => getAgreementDetails(clientDomain, projectId, agreementDetailsId),
  });
  return usePendingCheck(details, keepPendingTasks);
}
