import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { PosWithAgreements, ServiceId } from '@/agreements/api/agreementRecords';
import {
  getAgreementById,
  getAgreementsDocuments,
  getPointsOfSaleByAgreements,
} from '@/agreements/api/agreementsApi';
import { useProject } from '@/agreements/api/useProject';

/** The points of sale that have agreements; a refresh without a signal leaves the list as it is. */
export function usePosByAgreementsApi() {
  const { clientDomain, projectId } = useProject();
  const queryClient = useQueryClient();
  const queryKey = ['usePosByAgreementsApi', clientDomain, projectId];
  const { data, isFetching, isSuccess, isError } = useQuery({
    queryKey,
    enabled: clientDomain !== '',
    queryFn: () =>
      getPointsOfSaleByAgreements(
        clientDomain,
        projectId,
        queryClient.getQueryData<PosWithAgreements[]>(queryKey),
      ),
  });
  return { response: data, isFetching, isSuccess, isError };
}

export function useAgreementDetailById(agreementId: ServiceId | undefined) {
  const { clientDomain, projectId } = useProject();
  return useQuery({
    queryKey: [`useAgreementDetailById-${agreementId}`, clientDomain, projectId],
    enabled: clientDomain !== '' && !!agreementId,
    queryFn: () => getAgreementById({ clientDomain, projectId, agreementId: agreementId ?? '' }),
  });
}

export function useAgreementsDocumentById(agreementId: ServiceId | undefined) {
  const { clientDomain, projectId } = useProject();
  return useQuery({
    queryKey: [`useAgreementsDocumentsById-${agreementId}`, clientDomain, projectId],
    enabled: clientDomain !== '' && !!agreementId,
    queryFn: () =>
      getAgreementsDocuments({ clientDomain, projectId, agreementId: agreementId ?? '' }),
  });
}
