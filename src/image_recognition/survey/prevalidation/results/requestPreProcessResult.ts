import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { getPreProcessResultDocument } from '@/image_recognition/survey/graphql/documents/getPreProcessResultDocument';
import { query } from '@/image_recognition/survey/graphql/query';
import { auditValidation } from '@/image_recognition/survey/prevalidation/auditValidation';
import { handlePreProcessResult } from '@/image_recognition/survey/prevalidation/results/handlePreProcessResult';
import { network } from '@/platform/network/network';

/** Asks for the verdict on a job, which a subscription may have missed. Never throws. */
export async function requestPreProcessResult({ jobPk }: { jobPk: string }): Promise<void> {
  try {
    if ((await network.getState()).internetReachable === false) {
      auditValidation('Device is offline. Skipping requestPreProcessResult');
      return;
    }
    auditValidation(`Getting PreProcessResult for ${jobPk}`);
    const { data, errorMessage } = await query({
      document: getPreProcessResultDocument,
      variables: { jobPk },
    });
    if (errorMessage !== undefined) throw new Error(errorMessage);
    auditValidation(`Data received from PreProcessResult for ${jobPk} - ${stringifyForLog(data)}`);
    const result = data.getPreProcessResult;
    if (result) handlePreProcessResult(result);
    else auditValidation(`No data from PreProcessResult for ${jobPk}`);
  } catch (error) {
    auditValidation.error(`Error on getting PreProcessResult - ${stringifyForLog(error)}`);
  }
}
