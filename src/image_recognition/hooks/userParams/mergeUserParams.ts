import { isEmpty } from '@/image_recognition/state/rules/isEmpty';
import type { UserParams } from '@/image_recognition/state/records/UserParams';

/** The host's parameters; a stored one that isn't empty replaces the host's as a whole. */
export function mergeUserParams(host: UserParams, stored: UserParams): UserParams {
  const merged = { ...host };
  for (const [name, value] of Object.entries(stored)) {
    if (!(name in host) || !isEmpty(value)) merged[name] = value;
  }
  return merged;
}
