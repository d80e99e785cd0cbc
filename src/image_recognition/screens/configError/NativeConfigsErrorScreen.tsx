import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Resources } from '@/i18n/Resources';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { ErrorResult } from '@/ui/components/results/Result';
import { Row } from '@/ui/components/Row';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyInvertText, BodyText } from '@/ui/typography/TypographyIndex';

const ICON_SIZE = 48;

/** Says that image recognition can't start. Works without a session, which may be what failed. */
export function NativeConfigsErrorScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation();
  useBackToNativeBackHandler({ leaveActivity: true });

  return (
    <SafeAreaView style={[styles.page, { backgroundColor: theme.colors.backgroundColor }]}>
      <View style={styles.result}>
        <ErrorResult
          fullpage
          Icon={<Close width={ICON_SIZE} height={ICON_SIZE} color={Color.WHITE} />}
          description={
            <>
              <BodyText testID="error-title">
                {t(Resources.APPLICATION_UNEXPECTED_ERROR)}
                {'.\n'}
              </BodyText>
              <BodyInvertText>{t(Resources.CONTACT_SUPPORT_TEAM)}</BodyInvertText>
            </>
          }
        />
      </View>
      <Row>
        <PrimaryButton block size="large" onPress={() => goBackOrLeave(navigation)}>
          {t(Resources.BACK)}
        </PrimaryButton>
      </Row>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: Spacing.MEDIUM },
  result: { flex: 1 },
});
