import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Dot } from '@/ui/components/Dot';
import { Touchable } from '@/ui/components/Touchable';
import { Filter } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface FilterButtonProps {
  onPress: () => void;
  hasSelectedFilter: boolean;
  disabled?: boolean;
}

export function FilterButton({ onPress, hasSelectedFilter, disabled = false }: FilterButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID="result-filter-button"
      accessibilityRole="button"
      accessibilityLabel={t(Resources.RI_BOTTOMSHEET_FILTERS)}
      disabled={disabled}
      hitSlop={Spacing.REGULAR}
      onPress={onPress}
    >
      <Filter width={24} height={24} color={disabled ? Color.BLACK_200 : Color.BLUE_500} />
      {hasSelectedFilter && (
        <View style={styles.dot}>
          <Dot color={disabled ? Color.BLACK_200 : Color.RED_500} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', top: -2, right: -2 },
});
