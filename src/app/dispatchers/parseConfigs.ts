/** What this folder reads of the configuration; the screens of image recognition read the rest. */
export interface ImageRecognitionConfigs {
  apiKey?: string;
  appSync?: string;
  [name: string]: unknown;
}

interface ParsedConfigs {
  configs?: ImageRecognitionConfigs;
  /** Why the text could not be parsed, without a word of the text: it holds the API key. */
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

const isRecord = (value: unknown): value is ImageRecognitionConfigs =>
  typeof value === 'object' && value !== null;
