import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { requestPreProcessLinksDocument } from '@/image_recognition/survey/graphql/documents/requestPreProcessLinksDocument';
import { query } from '@/image_recognition/survey/graphql/query';
import type { PreProcessOutcome } from '@/image_recognition/survey/preprocess/PreProcessOutcome';
import { SyncSurveyErrors } from '@/image_recognition/survey/preprocess/SyncSurveyErrors';

const { IR_SYNC, IR_SEND_MODULE, IR_RENEW_LINKS } = LoggerModules;

interface RenewalRequest {
  surveyPk: string;
  jobPk: string;
  /** Only for the log. */
  moduleId: string;
  /** The survey's tenant. */
  tenant: string;
  traceContext?: SessionContext;
}

/** Upload addresses expire: asks for new ones for a job that exists. */
export async function renewLinks({
  surveyPk,
  jobPk,
  moduleId,
  tenant,
  traceContext = SessionContext.FOREGROUND,
}: RenewalRequest): Promise<PreProcessOutcome> {
  const log = auditLog([IR_SYNC, IR_SEND_MODULE, IR_RENEW_LINKS], traceContext);

  log(`Renew links for module ${moduleId} from SurveyPK: ${surveyPk} - JobPK: ${jobPk}`);
  const { data, errorMessage } = await query({
    document: requestPreProcessLinksDocument,
    variables: { surveyPk, jobPk },
    tenant,
  });
  if (errorMessage !== undefined) {
    log.error(
      `SurveyPK: ${surveyPk} - JobPK: ${jobPk} - Error while Renewing Links: ${errorMessage}`,
    );
    return { kind: 'SendModule.Error', type: SyncSurveyErrors.SEND_IMAGE_RENEW_LINKS };
  }

  const links = data.requestPreProcessLinks;
  if (links?.status === 'CHECK_JOB') {
    log(
      `Renew links not executed the job has the status CHECK_JOB for JobPK: ${jobPk} - Result: Already Sent`,
    );
    return { kind: 'PreProcessResult.SurveyModuleAlreadySent' };
  }
  if (links?.imagesUrl?.length) {
    log(`Finished the renew links for JobPK ${jobPk}`);
    return {
      kind: 'PreProcessResult.Success',
      data: { jobPk, urls: links.imagesUrl, hasAlreadySent: false },
    };
  }
  log.error(
    `Error on renew links for JobPK: ${jobPk} - Status: ${links?.status} - Reason: Links Empty - Response: ${stringifyForLog(links)}`,
  );
  return { kind: 'SendModule.Error', type: SyncSurveyErrors.SEND_IMAGE_RENEW_LINKS_EMPTY };
}
