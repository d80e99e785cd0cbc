import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { CustomText, OverlineText } from '@/ui/typography/TypographyIndex';

export function ResultListHeader() {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <OverlineText color={Color.BLACK_500}>{t(Resources.RI_IMAGE_RECOGNITION_TITLE)}</OverlineText>
      <CustomText style={styles.title}>{t(Resources.RI_IMAGE_RECOGNITION_RESULT)}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacing.SMALL },
  title: {
    fontFamily: ThemeFonts.OPEN_SANS_BOLD,
    fontSize: 16,
    lineHeight: 22,
    color: Color.BLACK_800,
  },
});
