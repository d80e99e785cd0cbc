import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Result } from '@/ui/components/results/Result';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyInvertText, BodyText } from '@/ui/typography/TypographyIndex';

export function LoadingResult() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={{ flex: 1, backgroundColor: theme.colors.background }}>
      <Result
        fullpage
        status="waiting"
        Icon={<ActivityIndicator size={48} color={theme.colors.extraWhite} />}
        description={
          <>
            <BodyText>
              {t(Resources.WAIT)}
              {'.\n'}
            </BodyText>
            <BodyInvertText>{t(Resources.RI_MY_PERFORMANCE_LOADING_DATA)}</BodyInvertText>
          </>
        }
      />
    </View>
  );
}
