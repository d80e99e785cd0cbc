import { useFormContext } from 'react-hook-form';
import { useFieldAccessibilityRules } from '@/image_recognition/results/config/useFieldAccessibilityRules';
import type {
  ResultFormValues,
  SizeField,
} from '@/image_recognition/results/details/values/ResultFormValues';
import type { SizeGroup } from '@/image_recognition/results/details/size/sizeGroups';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

/** Changes all fields of a group together. */
export function useSizeGroups(item: ResultItem) {
  const { setValue, clearErrors } = useFormContext<ResultFormValues>();
  const { canEditField } = useFieldAccessibilityRules();

  function write(field: SizeField, value: boolean | number | null) {
    setValue(field, value, { shouldDirty: true });
    // The error message was about the old value.
    clearErrors(field);
  }
  function writeMeasures({ measures }: SizeGroup, getValue: (field: SizeField) => number | null) {
    for (const field of Object.values(measures)) {
      if (canEditField(field)) write(field, getValue(field));
    }
  }

  return {
    setPresence: ({ presence }: SizeGroup, isPresent: boolean) => write(presence, isPresent),
    canEditPresence: ({ presence }: SizeGroup) => canEditField(presence),
    clear: (group: SizeGroup) => writeMeasures(group, () => 0),
    /** Sets the group's fields back to the recognised values. */
    restore: (group: SizeGroup, unknown: 0 | null = null) =>
      writeMeasures(group, (field) => (item[field] as number | null | undefined) ?? unknown),
  };
}
