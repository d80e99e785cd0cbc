import { useNavigation, useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Resources } from '@/i18n/Resources';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { CoreButton } from '@/ui/components/buttons/CoreButton';
import { Grid } from '@/ui/components/Grid';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodySmallText, SubtitleText } from '@/ui/typography/TypographyIndex';

/** The placeholder for a screen that isn't built yet, with the current route and a way back. */
export function UnderDevelopmentScreen({ customContent }: { customContent?: ReactNode }) {
  const { t } = useTranslation();
  const { backgroundColor, textColor } = useTheme().theme.colors;
  const navigation = useNavigation();
  const routeNames: string[] = useNavigationState((state) => state?.routeNames) ?? [];

  return (
    <SafeAreaView style={[styles.screen, { backgroundColor }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <SubtitleText align="center" color={textColor}>
          This screen is under development!
        </SubtitleText>
        {customContent}
      </ScrollView>
      {routeNames.length > 0 && (
        <Grid>
          <BodySmallText
            color={textColor}
          >{`Current route: ${routeNames.join(' > ')}`}</BodySmallText>
        </Grid>
      )}
      {routeNames.length > 1 && (
        <Grid>
          <CoreButton type="primary" onPress={() => goBackOrLeave(navigation)}>
            {t(Resources.BACK)}
          </CoreButton>
        </Grid>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: Spacing.MEDIUM },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: Spacing.MEDIUM },
});
