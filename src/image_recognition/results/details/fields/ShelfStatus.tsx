import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PresenceOptionTestIds } from '@/image_recognition/components/testIds';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { ResultScreenPresenceLabel } from '@/image_recognition/state/enums/results';
import { getPresenceFieldByLabel } from '@/image_recognition/state/results/presence/getPresenceField';
import type { PresenceOption as Option } from '@/image_recognition/state/results/presence/PresenceOption';
import { Radio } from '@/ui/components/Radio';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { CaptionSmallText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface PresenceListProps {
  /** Those of the host's configuration. */
  customOptions: readonly Option[];
  /** Runs after the form has the option's value. */
  onChange: (option: Option) => void;
}

interface ShelfStatusProps extends PresenceListProps {
  currentValue: Option;
  editable: boolean;
}

/** Whether the product is there, and if not why. */
export function ShelfStatus({ currentValue, editable, ...list }: ShelfStatusProps) {
  const { t } = useTranslation();
  return (
    <View>
      <SubtitleSmallText color={Color.BLACK_900}>
        {t(Resources.RI_PRODUCT_SITUATION_FIELD_LABEL)}
        <CaptionSmallText color={Color.BLACK_500}> - {t(Resources.REQUIRED)}</CaptionSmallText>
      </SubtitleSmallText>
      <VGap medium />
      {editable ? (
        <PresenceList {...list} />
      ) : (
        <Radio readonly checked label={currentValue.label} value={currentValue.value} />
      )}
      <VGap medium />
    </View>
  );
}

export function PresenceList({ customOptions, onChange }: PresenceListProps) {
  const { PRESENT, OUT_OF_STOCK } = ResultScreenPresenceLabel;
  const options = [
    getPresenceFieldByLabel(PRESENT),
    getPresenceFieldByLabel(OUT_OF_STOCK),
    ...customOptions,
  ];
  // The host can name one text twice.
  return options.map((option, position) => (
    <PresenceOption key={position} data={option} onChange={onChange} />
  ));
}

interface PresenceOptionProps {
  data: Option;
  onChange: PresenceListProps['onChange'];
}

export function PresenceOption({ data, onChange }: PresenceOptionProps) {
  const { field } = useController<ResultFormValues, 'status'>({ name: 'status' });
  return (
    <>
      <Radio
        testID={PresenceOptionTestIds.radioButton(data.value)}
        label={data.label}
        value={data.value}
        checked={field.value === data.value}
        onChange={() => {
          field.onChange(data.value);
          onChange(data);
        }}
      />
      <VGap small />
    </>
  );
}
