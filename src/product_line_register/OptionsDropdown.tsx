import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { styles } from '@/product_line_register/ProductLineRegisterScreen.styles';
import type { ProductLineOption } from '@/product_line_register/sampleLists';
import { Dropdown, Radio } from '@/ui/tokens/TokenKitIndex';

interface OptionsDropdownProps {
  label: string;
  options: ProductLineOption[];
  /** The stored value; the field shows its option's label. */
  selected: string;
  onSelect: (value: string) => void;
}

export function OptionsDropdown({ label, options, selected, onSelect }: OptionsDropdownProps) {
  const { t } = useTranslation();
  return (
    <Dropdown
      label={label}
      bottomSheetTitle={label}
      placeholder={t(Resources.PRODUCT_LINE_REGISTER_PLACEHOLDER)}
      value={options.find(({ value }) => value === selected)?.label ?? selected}
      onSelect={onSelect}
      style={styles.field}
      renderOptions={(choose) => (
        <View accessibilityRole="radiogroup" style={styles.options}>
          {options.map((option) => (
            <Radio
              key={option.value}
              label={option.label}
              checked={option.value === selected}
              onPress={() => choose(option.value)}
              style={styles.option}
            />
          ))}
        </View>
      )}
    />
  );
}
