import {
  agreementDetail,
  type AgreementDetail,
  type AgreementDocument,
  agreementDocuments,
  type PosWithAgreements,
  posWithAgreementsList,
  type ServiceId,
} from '@/agreements/api/agreementRecords';
import { BaseURL } from '@/services/BaseURL';
import { getTenantName } from '@/services/getTenantName';
import { axiosInstance } from '@/services/rest/axiosInstance';

interface AgreementRequest {
  clientDomain: string;
  projectId: number;
  agreementId: ServiceId;
}

/** Fails, before anything is sent, when it isn't known whose agreements are meant. */
function getPath(clientDomain: string, projectId: number, ...segments: ServiceId[]): string {
  if (!clientDomain || !projectId) throw new Error('clientDomain and projectId are required');
  const place = ['tenants', getTenantName(clientDomain), 'projects', projectId, 'api', 'v1'];
  return `/${[...place, ...segments].map(encodeURIComponent).join('/')}`;
}

const get = async (path: string): Promise<unknown> =>
  (await axiosInstance.get(path, { baseURL: BaseURL.COMMERCIAL_AGREEMENTS })).data;

/** A request that fails answers what is known already: to the screens it is no failure. */
export async function getPointsOfSaleByAgreements(
  clientDomain: string,
  projectId: number,
  known: PosWithAgreements[] = [],
): Promise<PosWithAgreements[]> {
  const path = getPath(clientDomain, projectId, 'pointofsalebyagreements');
  return get(path)
    .then((answer) => posWithAgreementsList.parse(answer))
    .catch(() => known);
}

export async function getAgreementById(request: AgreementRequest): Promise<AgreementDetail> {
  const { clientDomain, projectId, agreementId } = request;
  return agreementDetail.parse(
    await get(getPath(clientDomain, projectId, 'agreementwithaubtypes', agreementId)),
  );
}

export async function getAgreementsDocuments(
  request: AgreementRequest,
): Promise<AgreementDocument[]> {
  const { clientDomain, projectId, agreementId } = request;
  return agreementDocuments.parse(
    await get(getPath(clientDomain, projectId, 'agreementsdocumentesbyagreements', agreementId)),
  );
}
