import { FeatureToggle, Logger } from '@/services/host/hostModules';

/** Undefined when the host has no value, no number or no answer. An empty text counts as 0. */
export async function getToggleNumber(key: string): Promise<number | undefined> {
  try {
    const text = await FeatureToggle.getValue(key);
    const value = Number(text ?? NaN);
    return Number.isNaN(value) ? undefined : value;
  } catch {
    Logger.audit('Unable to parse version', 'Feature Toggle');
    return undefined;
  }
}
