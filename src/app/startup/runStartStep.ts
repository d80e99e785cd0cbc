import { getErrorMessage } from '@/services/getErrorMessage';
import { Logger } from '@/services/host/hostModules';

/** A host can lack an agent or a service, and the screens must open all the same. */
export async function runStartStep(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    Logger.logErrorMessage('[RN] a start-up step failed', getErrorMessage(error));
  }
}
