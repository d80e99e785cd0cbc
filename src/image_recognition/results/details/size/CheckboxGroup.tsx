import { useController, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import {
  FacingCmField,
  FacingLinearField,
  FacingTotalField,
} from '@/image_recognition/results/details/size/measureFields';
import {
  MEASURE_TOOLTIPS,
  TOTAL_TOOLTIPS,
} from '@/image_recognition/results/details/size/measureTooltips';
import type { SizeFields } from '@/image_recognition/results/details/size/SizeFields';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import {
  getOtherPlace,
  TOTAL,
  type SizeGroup,
} from '@/image_recognition/results/details/size/sizeGroups';
import { Checkbox } from '@/ui/components/Checkbox';
import { VGap } from '@/ui/components/VGap';
import { Spacing } from '@/ui/theme/Spacing';

interface CheckboxGroupProps {
  title: string;
  group: SizeGroup;
  fields: SizeFields;
  /** Called when the form already has the box's new value. */
  onCheckboxChange: (isChecked: boolean) => void;
}

/** A box that says whether the product stands in one place, and below it how much of it. */
export function CheckboxGroup({ title, group, fields, onCheckboxChange }: CheckboxGroupProps) {
  const { presence, measures } = group;
  const isCounted = (field: keyof typeof measures) => Number(fields[measures[field]].value) > 0;
  const { field } = useController<ResultFormValues, typeof presence>({
    name: presence,
    // Used if the result doesn't say whether the product stands here.
    defaultValue: isCounted('facing') || isCounted('facingLinear'),
  });
  const otherPresence = getOtherPlace(group).presence;
  const standsElsewhere = useWatch<ResultFormValues, typeof presence>({ name: otherPresence });
  // An available product must stand somewhere. If the other place can't be chosen, this one stays.
  const isLastPlace =
    group !== TOTAL && field.value === true && !standsElsewhere && !fields[otherPresence].editable;
  const tooltips = group === TOTAL ? TOTAL_TOOLTIPS : MEASURE_TOOLTIPS;

  return (
    <View>
      <Checkbox
        label={title}
        checked={field.value === true}
        readonly={!fields[presence].editable || isLastPlace}
        onChange={(isChecked) => {
          field.onChange(isChecked);
          onCheckboxChange(isChecked);
        }}
      />
      {field.value === true && (
        <View style={styles.measures}>
          {MEASURES.map(([measure, Field]) => {
            const fieldName = measures[measure];
            const { visible, editable } = fields[fieldName];
            return (
              visible && (
                <View key={measure}>
                  <Field fieldName={fieldName} editable={editable} tooltip={tooltips[measure]} />
                </View>
              )
            );
          })}
        </View>
      )}
      <VGap medium />
    </View>
  );
}

const MEASURES = [
  ['facingCm', FacingCmField],
  ['facingLinear', FacingLinearField],
  ['facing', FacingTotalField],
] as const;

const styles = StyleSheet.create({
  measures: { gap: Spacing.MEDIUM, paddingLeft: 18 + Spacing.EXTRA_SMALL },
});
