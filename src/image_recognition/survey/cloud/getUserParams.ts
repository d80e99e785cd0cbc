import type { NewUserParams } from '@/image_recognition/survey/repository/userParamsRepository';
import { getTenant } from '@/image_recognition/state/records/getTenant';
import { auditFirebase } from '@/image_recognition/survey/cloud/auditFirebase';
import { getUserCollection } from '@/image_recognition/survey/cloud/getUserCollection';
import { getErrorMessage } from '@/services/getErrorMessage';

/** The parameters that are read as lists, from texts such as "13,14". */
const LISTS = [
  'canViewResults',
  'canEditResults',
  'expectedShelfForm',
  'visibleFields',
  'readOnlyFields',
];

/** The promoter's parameters in the cloud, all as texts: the local store takes nothing else. */
export async function getUserParams(
  tenantName: string,
  userName: string,
): Promise<NewUserParams | null> {
  auditFirebase('Start getting user params from Firebase');
  try {
    const collection = await getUserCollection(tenantName, userName);
    const params = await collection.fetch('params');
    if (!params) return null;
    const texts = Object.entries(params).map(([name, value]) => [name, toText(name, value)]);
    return { ...Object.fromEntries(texts), tenant: getTenant(tenantName), userName };
  } catch (error) {
    auditFirebase.error(
      `Error on getUserParams - tenant: ${tenantName} userName: ${userName} - ${getErrorMessage(error)}`,
    );
    return null;
  }
}

/** A value that no text stands for, such as an object, is left out: then the host's value holds. */
function toText(name: string, value: unknown): string | undefined {
  const isList = LISTS.includes(name);
  const entries = isList ? [value].flat() : [value];
  // No list has flags as entries: read as one, a flag would take away the host's list.
  const types = isList ? ['string', 'number'] : ['string', 'number', 'boolean'];
  return entries.filter((entry) => types.includes(typeof entry)).join() || undefined;
}
