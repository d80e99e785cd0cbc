import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { FaqScreenTestIds } from '@/image_recognition/components/testIds';
import { VGap } from '@/ui/components/VGap';
import { useTheme } from '@/ui/theme/useTheme';
import { SubtitleText } from '@/ui/typography/TypographyIndex';

export function Header() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View testID={FaqScreenTestIds.header}>
      <VGap large />
      <SubtitleText color={theme.colors.corporateBlack900} line={21.6}>
        {t(Resources.RI_FAQ_SCREEN_HEADER)}
      </SubtitleText>
      <VGap medium />
    </View>
  );
}
