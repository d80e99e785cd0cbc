import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';

type Values = Record<string, unknown>;

/** Without these no survey can be finished, so they have to be sound before the first photo. */
const NEEDED_NUMBERS = ['formId', 'pointOfSaleId', 'environmentId', 'userId', 'groupId'];
/** Only told apart from others, so a text serves as well. */
const IDS = ['surveyId', 'id_field'];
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
  /** The needed numbers that are given and are none. */
  unreadable: string[];
  /** The lists that can't be read, and are empty therefore. */
  unreadableLists: string[];
}

/**
 * Hosts send numbers as texts, lists as "13,14" or a single value: here they get one form for all
 * who read them. What is absent stays absent.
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

  for (const name of NEEDED_NUMBERS) {
    if (isAbsent(properties[name])) continue;
    const number = readNumber(properties[name]);
    if (number !== undefined) properties[name] = number;
    else launch.unreadable.push(name);
  }
  for (const name of IDS) {
    const number = readNumber(properties[name]);
    // A number would lose the zeros before an id, and the last digits of a long one.
    if (String(number) === properties[name]) properties[name] = number;
  }
  for (const name of [...ID_LISTS, ...NAME_LISTS]) {
    if (isAbsent(configs[name])) continue;
    const read: (item: unknown) => unknown = ID_LISTS.includes(name) ? readNumber : readName;
    const list = readList(configs[name], read);
    if (!list) launch.unreadableLists.push(name);
    configs[name] = list ?? [];
  }
  for (const name of SWITCHES) {
    if (typeof configs[name] === 'string') configs[name] = configs[name] === 'true';
  }
  return launch;
}

const isAbsent = (value: unknown): boolean => value === undefined || value === null;

function readNumber(value: unknown): number | undefined {
  const isNumeric = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  const number = isNumeric ? Number(value) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

const readName = (value: unknown): string | undefined =>
  typeof value === 'string' ? value.trim() : undefined;

function readList(value: unknown, read: (item: unknown) => unknown): unknown[] | undefined {
  const isText = typeof value === 'string';
  const entries = isText ? value.split(',').filter((entry) => entry.trim()) : [value].flat();
  const items = entries.map(read);
  return items.includes(undefined) ? undefined : items;
}
