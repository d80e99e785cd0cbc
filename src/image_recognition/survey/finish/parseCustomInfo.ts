import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { GROUP_CUSTOM_INFO, HEADER_CUSTOM_INFO } from '@/image_recognition/state/enums/session';

interface CustomInfoEntry {
  type: string;
  fieldKey: string;
  value: unknown;
  /** The item to which the entry belongs; entries of the header have none. */
  itemId?: number | string | null;
}

/** JSON texts, as the recognition service takes them. */
interface CustomInfo {
  headerCustomInfo: string | null;
  groupCustomInfo: string | null;
}

const NONE: CustomInfo = { headerCustomInfo: null, groupCustomInfo: null };

/**
 * Sorts what the host knows about the survey and its items; a text that can't be read counts as
 * absent.
 */
export function parseCustomInfo(text?: string): CustomInfo {
  if (!text) return NONE;
  try {
    const entries: CustomInfoEntry[] = JSON.parse(text);
    const ofType = (wanted: string) => entries.filter(({ type }) => type === wanted);
    return {
      headerCustomInfo: JSON.stringify(
        Object.fromEntries(
          ofType(HEADER_CUSTOM_INFO).map(({ fieldKey, value }) => [fieldKey, value]),
        ),
      ),
      groupCustomInfo: JSON.stringify(groupByField(ofType(GROUP_CUSTOM_INFO))),
    };
  } catch {
    auditLog(LoggerModules.IR_MAP_EXTRAS_TO_ENTITY).error(
      `Error parsing custom info: ${stringifyForLog(text)}`,
    );
    return NONE;
  }
}

/** Collects the values of each field by item. */
function groupByField(entries: CustomInfoEntry[]): Record<string, Record<string, unknown>> {
  const fields = new Map<string, Record<string, unknown>>();
  for (const { fieldKey, itemId, value } of entries) {
    if (itemId == null) throw new Error(`${fieldKey} belongs to no item`);
    fields.set(fieldKey, { ...fields.get(fieldKey), [itemId]: value });
  }
  return Object.fromEntries(fields);
}
