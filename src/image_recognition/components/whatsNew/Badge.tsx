import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Row } from '@/ui/components/Row';
import { FontSize } from '@/ui/theme/FontSize';
import { Spacing } from '@/ui/theme/Spacing';
import { padding } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { useTheme } from '@/ui/theme/useTheme';
import { CustomText } from '@/ui/typography/TypographyIndex';

interface BadgeProps {
  text: string;
  icon: ReactElement;
  fontSize?: number;
}

export function Badge({ text, icon, fontSize = FontSize.SMALL }: BadgeProps) {
  const { colors } = useTheme().theme;
  return (
    <Row align="center" style={[styles.pill, { backgroundColor: colors.carefulBlue100 }]}>
      {icon}
      <CustomText color={colors.carefulBlue700} size={fontSize} style={styles.text}>
        {text}
      </CustomText>
    </Row>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 30,
    borderRadius: 16,
    ...padding(Spacing.EXTRA_SMALL, Spacing.MEDIUM),
    gap: Spacing.EXTRA_SMALL,
  },
  text: { fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD, letterSpacing: 0.5 },
});
