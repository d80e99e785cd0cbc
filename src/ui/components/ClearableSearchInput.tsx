import { useTranslation } from 'react-i18next';
import { TextInput, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/ui/components/ClearableSearchInput.styles';
import { Touchable } from '@/ui/components/Touchable';
import { Close, Search } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface ClearableSearchInputProps {
  value: string;
  /** Gets the whole text after every change, also the empty text. */
  onSearch: (text: string) => void;
  placeholder?: string;
  /** Draws the field with a border instead of a background. */
  light?: boolean;
}

const MOST_CHARACTERS = 100;
const icon = { width: 20, height: 20, color: Color.BLACK_600 };

export function ClearableSearchInput({
  value,
  onSearch,
  placeholder,
  light = false,
}: ClearableSearchInputProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={[styles.container, light ? styles.light : styles.filled]}>
      <TextInput
        accessibilityLabel={placeholder}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={styles.placeholder.color}
        maxLength={MOST_CHARACTERS}
        returnKeyType="search"
        autoCorrect={false}
        style={styles.field}
        onChangeText={onSearch}
      />
      {value ? (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_CLEAR)}
          hitSlop={Spacing.MEDIUM}
          onPress={() => onSearch('')}
        >
          <Close {...icon} />
        </Touchable>
      ) : (
        <Search {...icon} />
      )}
    </View>
  );
}
