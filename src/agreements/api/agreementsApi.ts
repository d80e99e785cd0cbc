import { ZodError } from 'zod';
import {
  agreementDetail,
  type AgreementDetail,
  type AgreementDocument,
  agreementDocuments,
  type AgreementTaskGroup,
  agreementTaskGroup,
  agreementTaskGroups,
  type CategoryAgreement,
  categoryAgreement,
  type PosWithAgreements,
  posWithAgreementsList,
  type ServiceId,
} from '@/agreements/api/agreementRecords';
import { BaseURL } from '@/services/BaseURL';
import { getTenantName } from '@/services/getTenantName';
import { auditUnreadable } from '@/services/rest/auditUnreadable';
import { axiosInstance } from '@/services/rest/axiosInstance';

interface AgreementRequest {
  clientDomain: string;
  projectId: number;
  agreementId: ServiceId;
}

/** Throws, so that nothing is sent, when the tenant or the project isn't known yet. */
function getPath(clientDomain: string, projectId: number, ...segments: ServiceId[]): string {
  if (!clientDomain || !projectId) throw new Error('clientDomain and projectId are required');
  const place = ['tenants', getTenantName(clientDomain), 'projects', projectId, 'api', 'v1'];
  return `/${[...place, ...segments].map(encodeURIComponent).join('/')}`;
}

/** Null for an answer without a body, which the HTTP client hands over as an empty text. */
const get = async (path: string): Promise<unknown> =>
  (await axiosInstance.get(path, { baseURL: BaseURL.COMMERCIAL_AGREEMENTS })).data || null;

/** Means that the agreements couldn't be fetched. Any other empty list means there are none. */
export const UNKNOWN_AGREEMENTS: PosWithAgreements[] = [];

/** A failed request returns the known agreements, so that the list goes on showing them. */
export async function getPointsOfSaleByAgreements(
  clientDomain: string,
  projectId: number,
  known = UNKNOWN_AGREEMENTS,
): Promise<PosWithAgreements[]> {
  const path = getPath(clientDomain, projectId, 'pointofsalebyagreements');
  return get(path)
    .then((answer) => posWithAgreementsList.parse(answer))
    .catch((error: unknown) => {
      if (error instanceof ZodError) auditUnreadable('the agreements', error);
      return known;
    });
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

export async function getAgreementBySurveyCategory(
  clientDomain: string,
  projectId: number,
  surveyCategoryId: ServiceId,
): Promise<CategoryAgreement> {
  const path = getPath(clientDomain, projectId, 'agreementsByCategoriaColeta', surveyCategoryId);
  return categoryAgreement.parse(await get(path));
}

export async function getAgreementDetailsList(
  clientDomain: string,
  projectId: number,
  agreementId: ServiceId | undefined,
): Promise<AgreementTaskGroup[]> {
  if (!clientDomain || !projectId || !agreementId) {
    throw new Error('clientDomain, projectId and agreementId are required');
  }
  const path = getPath(clientDomain, projectId, 'agreements-details-with-surveys', agreementId);
  return agreementTaskGroups.parse(await get(path));
}

export async function getAgreementDetails(
  clientDomain: string,
  projectId: number,
  agreementDetailsId: ServiceId,
): Promise<AgreementTaskGroup | null> {
  const operation = 'agreements-details-with-surveys-id';
  return agreementTaskGroup.parse(
    await get(getPath(clientDomain, projectId, operation, agreementDetailsId)),
  );
}
