import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';
import { getTenantName } from '@/services/getTenantName';

type Values = Record<string, unknown>;

/**
 * How to read what a survey needs to be stored and sent. A value for which the reader answers
 * undefined is refused before the first photo.
 */
const NEEDED: Record<string, (value: unknown) => unknown> = {
  // Without its ids an item would count as answered as soon as another one is.
  surveyId: readId,
  id_field: readId,
  formId: readNumber,
  pointOfSaleId: readNumber,
  environmentId: readNumber,
  userId: readNumber,
  // Not every item belongs to a group.
  groupId: (value) => (isBlank(value) ? null : readNumber(value)),
  // A group type's text may be empty.
  groupTypeText: readText,
  tenant: (value) => readFilledText(getTenantName(readText(value))),
  userName: readFilledText,
};
const ID_LISTS = [
  'canViewResults',
  'canEditResults',
  'formsToOpenResultsByProfile',
  'expectedShelfForm',
];
const NAME_LISTS = [
  'visibleFields',
  'readOnlyFields',
  'cameraModeAvailable',
  'aggregationHierarchy',
];
const SWITCHES = ['isFreezer', 'expectedShelf', 'shouldShowMultiplePrices'];

interface Launch {
  properties: Values;
  configs: IRConfigs;
  /** The names of the needed values that are absent or can't be read. */
  unreadable: string[];
  /** The names of the lists with entries that can't be read; only these entries are left out. */
  unreadableLists: string[];
}

/**
 * Hosts may send a number as text, and a list as "13,14" or as a single value. Here each value gets
 * its proper type.
 */
export function readLaunch(hostProperties: Values, hostConfigs: IRConfigs): Launch {
  const { id_field, groupId } = hostProperties;
  const launch: Launch = {
    properties: { ...hostProperties, hostIds: { id_field, groupId } },
    configs: { ...hostConfigs },
    unreadable: [],
    unreadableLists: [],
  };
  const { properties, configs } = launch;

  for (const [name, read] of Object.entries(NEEDED)) {
    properties[name] = read(properties[name]);
    if (properties[name] === undefined) launch.unreadable.push(name);
  }
  properties.appVersion = readText(properties.appVersion);
  for (const name of [...ID_LISTS, ...NAME_LISTS]) {
    if (isAbsent(configs[name])) continue;
    const read: (item: unknown) => unknown = ID_LISTS.includes(name) ? readNumber : readName;
    const items = getEntries(configs[name]).map(read);
    if (items.includes(undefined)) launch.unreadableLists.push(name);
    configs[name] = items.filter((item) => item !== undefined);
  }
  for (const name of SWITCHES) {
    if (typeof configs[name] === 'string') configs[name] = configs[name] === 'true';
  }
  return launch;
}

const isAbsent = (value: unknown): boolean => value === undefined || value === null;
const isBlank = (value: unknown): boolean => isAbsent(value) || readText(value)?.trim() === '';

function readNumber(value: unknown): number | undefined {
  const isNumeric = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  const number = isNumeric ? Number(value) : NaN;
  return Number.isSafeInteger(number) ? number : undefined;
}

function readText(value: unknown): string | undefined {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? value : undefined;
}

/** Ids are only compared, so they may be texts as well. */
function readId(value: unknown): number | string | undefined {
  const number = readNumber(value);
  // As a number, an id would lose its leading zeros, and a long one its last digits.
  return String(number) === String(value) ? number : readFilledText(value);
}

function readFilledText(value: unknown): string | undefined {
  return isBlank(value) ? undefined : readText(value);
}

const readName = (value: unknown): string | undefined =>
  typeof value === 'string' ? value.trim() : undefined;

const getEntries = (list: unknown): unknown[] =>
  typeof list === 'string' ? list.split(',').filter((entry) => entry.trim()) : [list].flat();
