import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { HomeScreenTestIds } from '@/image_recognition/components/testIds';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText, OverlineText } from '@/ui/typography/TypographyIndex';

export function SelectedSurvey({ formName }: { formName: string }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { textColor } = theme.colors;
  return (
    <View testID={HomeScreenTestIds.selectedSurvey}>
      <OverlineText color={textColor}>{t(Resources.RI_SELECTED_SURVEY)}</OverlineText>
      <BodyText color={textColor}>{formName}</BodyText>
    </View>
  );
}
