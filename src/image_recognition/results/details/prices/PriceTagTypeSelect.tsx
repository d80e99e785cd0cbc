import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { Dropdown, type DropdownOption } from '@/image_recognition/results/details/inputs/Dropdown';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText } from '@/ui/typography/TypographyIndex';

export interface DropdownState {
  open: boolean;
  setOpen: (isOpen: boolean) => void;
}

interface PriceTagTypeSelectProps extends DropdownState {
  label: string;
  options: readonly DropdownOption[];
}

/** Lets the promoter choose a type, even if the prices can't be corrected. */
export function PriceTagTypeSelect({ label, options, open, setOpen }: PriceTagTypeSelectProps) {
  const { field } = useController<ResultFormValues, 'priceTagType'>({
    name: 'priceTagType',
    // Checks the promotional price again, which is needed once a promotion is chosen.
    rules: { deps: 'promotionalPrice' },
  });
  return (
    <View style={{ marginTop: Spacing.SMALL, gap: Spacing.EXTRA_SMALL }}>
      <BodyText color={Color.BLACK_900}>{label}</BodyText>
      <Dropdown
        label={label}
        placeholder={label}
        options={options}
        value={field.value ?? ''}
        isOpen={open}
        setOpen={setOpen}
        onChange={field.onChange}
      />
    </View>
  );
}
