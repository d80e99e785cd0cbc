import { SetContextLink } from '@apollo/client/link/context';
import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { AppConstant } from '@/services/host/hostModules';

/** Names the host app's version to the service. */
export const appVersionLink = new SetContextLink(async ({ headers }) => ({
  headers: { ...headers, appVersion: await getAppVersion() },
}));

async function getAppVersion(): Promise<string> {
  try {
    return await new Promise((resolve) => AppConstant.getAppVersion(resolve));
  } catch (error) {
    audit({
      modules: LoggerModules.IR_APOLLO_CLIENT,
      message: `Failed to retrieve app version: ${stringifyForLog(error)}`,
      isError: true,
    });
    return 'N/A';
  }
}
