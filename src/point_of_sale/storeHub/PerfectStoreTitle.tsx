import { StyleSheet, View, type ColorValue } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { useQorla } from '@/perfect_store/state/useQorla';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { Headline6Text, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface PerfectStoreTitleProps {
  hidePerfectStoreIcon?: boolean;
  perfectStoreIconColors?: { star: ColorValue; body: ColorValue };
  titleColor?: string;
  smallTitle?: boolean;
}

export function PerfectStoreTitle({
  hidePerfectStoreIcon = false,
  perfectStoreIconColors,
  titleColor,
  smallTitle = false,
}: PerfectStoreTitleProps) {
  const { t } = useTranslation();
  const { mode } = useTheme();
  const isQorla = useQorla();
  const isLight = mode === 'light';
  const iconColor = isLight ? Color.BLUE_800 : Color.BLUE_300;
  const Title = smallTitle ? SubtitleSmallText : Headline6Text;

  return (
    <View style={styles.row}>
      {!hidePerfectStoreIcon && (
        <PerfectStoreStar
          width={26}
          height={26}
          colors={perfectStoreIconColors ?? { star: iconColor, body: iconColor }}
          style={styles.icon}
        />
      )}
      <View style={styles.title}>
        <Title color={titleColor ?? (isLight ? Color.TEAL_900 : Color.BLUE_600)}>
          {t(
            isQorla
              ? Resources.PERFECT_STORE_QORLA_STANDING_PERFECT_STATE
              : Resources.PERFECT_STORE_STANDING_PERFECT_STATE,
          )}
        </Title>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.SMALL },
  icon: { flexShrink: 0 },
  title: { flexShrink: 1 },
});
