import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { DefaultResult } from '@/ui/components/results/Result';
import { useTheme } from '@/ui/theme/useTheme';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

interface LoadingStateProps {
  showFullPage?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function LoadingState({ showFullPage = true, style }: LoadingStateProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <DefaultResult
      fullpage={showFullPage}
      style={{ container: style }}
      title={t(Resources.APPLICATION_LOADING)}
      description={
        <BodySmallInvertText>
          {t(Resources.PERFECT_STORE_LOADING_INDICATORS_TEXT)}
        </BodySmallInvertText>
      }
      Icon={
        <ActivityIndicator
          testID="loading-state-component"
          size="large"
          color={theme.colors.extraWhite}
        />
      }
    />
  );
}
