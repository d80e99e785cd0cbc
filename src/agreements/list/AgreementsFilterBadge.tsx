import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

interface AgreementsFilterBadgeProps {
  Icon: ReactElement;
  text?: string;
  accessibilityLabel: string;
  onPress: () => void;
}

export function AgreementsFilterBadge({ Icon, text, ...button }: AgreementsFilterBadgeProps) {
  const { colors } = useTheme().theme;
  return (
    <Touchable testID="filter-badge" style={styles.badge} {...button}>
      {Icon}
      {text && <BodySmallInvertText color={colors.corporateBlack600}>{text}</BodySmallInvertText>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SMALL,
    height: 32,
    minWidth: 48,
    paddingHorizontal: Spacing.MEDIUM,
    borderWidth: 1,
    borderColor: Color.BLACK_200,
    borderRadius: 16,
  },
});
