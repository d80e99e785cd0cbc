import { safeJsonStringify } from '@/platform/json';

/** `configs` is the host's configuration as text, which holds the API key, too. */
const SECRETS = new Set(['configs', 'apiKey']);

const leaveSecretsOut = (key: string, value: unknown) => (SECRETS.has(key) ? undefined : value);

/** The JSON text of a record for a log, without the API key at any depth. Never throws. */
export function stringifyForLog(
  value: unknown,
  options?: Parameters<typeof safeJsonStringify>[1],
): string {
  return safeJsonStringify(JSON.parse(safeJsonStringify(value), leaveSecretsOut), options);
}
