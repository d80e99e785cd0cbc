import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/components/Touchable';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface ActiveFilterChipProps {
  text: string;
  disabled: boolean;
  onRemove: () => void;
}

export function ActiveFilterChip({ text, disabled, onRemove }: ActiveFilterChipProps) {
  const color = disabled ? Color.BLACK_200 : Color.BLACK_500;
  return (
    <Touchable
      testID="active-filter-chip"
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={{ top: Spacing.SMALL, bottom: Spacing.SMALL }}
      style={[styles.chip, { borderColor: disabled ? Color.BLACK_200 : Color.BLUE_500 }]}
      onPress={onRemove}
    >
      <BodyText color={color}>{text}</BodyText>
      <View style={styles.badge}>
        <Close width={20} height={20} color={color} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMALL,
    minHeight: 32,
    paddingLeft: Spacing.MEDIUM,
    paddingRight: Spacing.EXTRA_SMALL,
    borderWidth: 1,
    borderRadius: 40,
  },
  badge: {
    ...ellipse(22),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK_100,
  },
});
