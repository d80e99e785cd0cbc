import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { PosWithAgreements, ServiceId } from '@/agreements/api/agreementRecords';
import {
  getAgreementById,
  getAgreementsDocuments,
  getPointsOfSaleByAgreements,
  UNKNOWN_AGREEMENTS,
} from '@/agreements/api/agreementsApi';
import { useProject } from '@/agreements/api/useProject';
import { getScreenState } from '@/ui/screenStates/getScreenState';

/** The points of sale that have agreements; a refresh without a signal leaves the list as it is. */
export function usePosByAgreementsApi() {
  const { clientDomain, projectId } = useProject();
  const queryClient = useQueryClient();
  const queryKey = ['usePosByAgreementsApi', clientDomain, projectId];
  const { data, status, fetchStatus, isFetching, isSuccess, isError, refetch } = useQuery({
    queryKey,
    // Otherwise the cache would keep `UNKNOWN_AGREEMENTS` when an equal, empty answer follows.
    structuralSharing: false,
    enabled: clientDomain !== '',
    queryFn: () =>
      getPointsOfSaleByAgreements(
        clientDomain,
        projectId,
        queryClient.getQueryData<PosWithAgreements[]>(queryKey),
      ),
  });
  const { state } = getScreenState<PosWithAgreements[]>(
    data === UNKNOWN_AGREEMENTS
      ? { status: 'error', fetchStatus, data: undefined }
      : { status, fetchStatus, data },
  );
  return { response: data, state, isFetching, isSuccess, isError, refetch };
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
