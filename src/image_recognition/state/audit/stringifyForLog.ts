import { safeJsonStringify } from '@/platform/json';

/** The host's configuration as text, and the key in the parsed one. */
const SECRETS = new Set(['configs', 'apiKey']);

const leaveSecretsOut = (key: string, value: unknown) => (SECRETS.has(key) ? undefined : value);

/** The JSON text of a record for a log, at no depth with the API key. It never throws. */
export function stringifyForLog(
  value: unknown,
  options?: Parameters<typeof safeJsonStringify>[1],
): string {
  return safeJsonStringify(JSON.parse(safeJsonStringify(value), leaveSecretsOut), options);
}
