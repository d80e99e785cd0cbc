import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';

interface ParsedConfigs {
  configs?: IRConfigs;
  /** Why the text could not be parsed. Never quotes the text, which holds the API key. */
  failure?: string;
}

export function parseConfigs(text: unknown): ParsedConfigs {
  try {
    const parsed: unknown = JSON.parse(text as string);
    return isRecord(parsed) ? { configs: parsed } : {};
  } catch (error) {
    const { name, message } = error as Error;
    const [position = ''] = message.match(/ at position \d+/) ?? [];
    return { failure: name + position };
  }
}

const isRecord = (value: unknown): value is IRConfigs =>
  typeof value === 'object' && value !== null;
