import { isIOS } from '@/platform/os';
import { now } from '@/services/dates/now';
import type { ImageRecognitionModule as HostModule } from '@/services/host/contract';
import { hostBridge } from '@/services/host/hostBridge';

/** A host without image recognition: nothing is configured, and nobody waits for a result. */
const withoutImageRecognition: HostModule = {
  getConfigs: async () => ({
    apiKey: '',
    appSync: '',
    isFreezer: false,
    canEditResults: [],
    expectedShelf: false,
    visibleFields: [],
    readOnlyFields: [],
  }),
  finishWithResult: () => {},
  getRealDate: async () => now().toISOString(),
  evictOkHttpConnectionPool: () => {},
};

const hostModule = hostBridge.getModule('ImageRecognitionModule');

/** The host's module, with a `getConfigs` that answers the configuration itself on every phone. */
export const ImageRecognitionModule: HostModule = hostModule
  ? // Inherits the operations: a native module may not have them as members that could be copied.
    Object.create(hostModule, { getConfigs: { value: getConfigs } })
  : withoutImageRecognition;

async function getConfigs() {
  const answer = await hostModule!.getConfigs();
  return isIOS() ? answer : JSON.parse(answer.configs as string);
}
