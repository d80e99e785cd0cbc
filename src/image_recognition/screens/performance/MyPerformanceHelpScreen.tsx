import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { LayoutView } from '@/ui/components/LayoutView';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyInvertText, BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

const color = Color.BLACK_800;

/** Explains the dashboard. */
export function MyPerformanceHelpScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <ScrollView style={{ flex: 1, backgroundColor: theme.colors.backgroundColor }}>
      <LayoutView style={{ view: { paddingVertical: Spacing.MEDIUM } }}>
        <Headline6Text color={color}>
          {t(Resources.RI_MY_PERFORMANCE_HELP_MY_PHOTO_TITLE)}
        </Headline6Text>
        <VGap medium />
        <BodyText color={color}>
          <BodyInvertText color={color}>
            {t(Resources.RI_MY_PERFORMANCE_HELP_MY_PHOTO_TITLE_HEADLINE)}
          </BodyInvertText>{' '}
          {t(Resources.RI_MY_PERFORMANCE_HELP_MY_PHOTO_MESSAGE)}
        </BodyText>
        <VGap massive />
        <Headline6Text color={color}>
          {t(Resources.RI_MY_PERFORMANCE_HELP_MY_SCORE_TITLE)}
        </Headline6Text>
        <VGap medium />
        <BodyText color={color}>{t(Resources.RI_MY_PERFORMANCE_HELP_MY_SCORE_MESSAGE)}</BodyText>
      </LayoutView>
    </ScrollView>
  );
}
