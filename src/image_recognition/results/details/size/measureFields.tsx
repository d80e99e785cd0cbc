import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ResultScreenTestIds } from '@/image_recognition/components/testIds';
import { DecimalInput } from '@/image_recognition/results/details/inputs/DecimalInput';
import { Input } from '@/image_recognition/results/details/inputs/Input';
import {
  InputLabel,
  type TooltipContent,
} from '@/image_recognition/results/details/inputs/InputLabel';
import { parseFieldValueToInt } from '@/image_recognition/results/details/values/parseFieldValueToInt';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import type { MeasureField } from '@/image_recognition/results/details/size/sizeGroups';

interface MeasureFieldProps {
  fieldName: MeasureField;
  editable: boolean;
  /** Explains what to count. */
  tooltip: TooltipContent;
}

export function FacingCmField({ fieldName, editable, tooltip }: MeasureFieldProps) {
  const { ref, value, onBlur, onChange, ...messages } = useMeasure(
    fieldName,
    Resources.RI_INPUT_WARNING_TEXT_SPACE,
  );
  const { t } = useTranslation();
  const label = t(Resources.RI_OCCUPIED_SPACE_FIELD_LABEL);
  return (
    <>
      <InputLabel label={label} tooltipContent={tooltip} />
      <DecimalInput
        {...messages}
        ref={ref}
        testID={ResultScreenTestIds.formField(fieldName)}
        aria-label={label}
        readonly={!editable}
        value={value}
        placeholder="0 cm"
        suffix=" cm"
        onBlur={onBlur}
        onChangeValue={(amount) => onChange(amount ?? 0)}
      />
    </>
  );
}

export const FacingLinearField = createCountField(
  Resources.RI_LINEAR_FACING_FIELD_LABEL,
  Resources.RI_LINEAR_FACING_FIELD_WARNING,
);

export const FacingTotalField = createCountField(
  Resources.RI_TOTAL_FACING_FIELD_LABEL,
  Resources.RI_TOTAL_FACING_FIELD_WARNING,
);

function createCountField(labelKey: string, warningKey: string) {
  return function CountField({ fieldName, editable, tooltip }: MeasureFieldProps) {
    const { ref, value, onBlur, onChange, ...messages } = useMeasure(fieldName, warningKey);
    const { t } = useTranslation();
    const label = t(labelKey);
    return (
      <>
        <InputLabel label={label} tooltipContent={tooltip} />
        <Input
          {...messages}
          ref={ref}
          testID={ResultScreenTestIds.formField(fieldName)}
          aria-label={label}
          readonly={!editable}
          value={value}
          placeholder="0"
          onBlur={onBlur}
          onChangeText={(text) => onChange(parseFieldValueToInt(text))}
        />
      </>
    );
  };
}

function useMeasure(name: MeasureField, warningKey: string) {
  const { t } = useTranslation();
  const { field, fieldState } = useController<ResultFormValues, MeasureField>({ name });
  const isUnknown = field.value === 0 || field.value === null;
  return {
    ...field,
    errorText: fieldState.error?.message,
    warningText: isUnknown ? t(warningKey) : undefined,
  };
}
