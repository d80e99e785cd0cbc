import type { ReactNode } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { ResultScreenTestIds } from '@/image_recognition/components/testIds';
import { DecimalInput } from '@/image_recognition/results/details/inputs/DecimalInput';
import type { InputMessages } from '@/image_recognition/results/details/inputs/InputBox';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { useLocale } from '@/image_recognition/results/details/values/useLocale';
import { Row } from '@/ui/components/Row';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface PriceItemInputProps extends Pick<InputMessages, 'readonly' | 'aside'> {
  name: `prices.${number}.item` | 'promotionalPrice';
  label: string;
  /** An explanation behind the label. */
  tooltip?: ReactNode;
  /** Shown as long as there is no price. */
  warningText?: string;
  autoFocus?: boolean;
  /** Called when the promoter uses the input. */
  onTapParent: () => void;
}

export function PriceItemInput({
  name,
  label,
  tooltip,
  warningText,
  onTapParent,
  ...input
}: PriceItemInputProps) {
  const { currency, numberFormatSettings } = useLocale();
  const {
    field: { ref, value, onBlur, onChange },
    fieldState,
  } = useController<ResultFormValues, typeof name>({
    name,
    // Checks the promotional price again, which must be lower than the regular ones.
    rules: { deps: 'promotionalPrice' },
  });

  return (
    <View style={{ marginBottom: Spacing.SMALL }} onFocus={onTapParent}>
      <Row align="center" style={{ gap: Spacing.SMALL }}>
        <BodyText color={Color.BLACK_900}>{label}</BodyText>
        {tooltip}
      </Row>
      <DecimalInput
        {...input}
        ref={ref}
        testID={ResultScreenTestIds.formField(name)}
        aria-label={label}
        value={value}
        placeholder={`0${numberFormatSettings.decimalSeparator}00`}
        prefix={`${currency.symbol} `}
        errorText={fieldState.error?.message}
        warningText={value == null ? warningText : undefined}
        onBlur={onBlur}
        onChangeValue={onChange}
      />
    </View>
  );
}
