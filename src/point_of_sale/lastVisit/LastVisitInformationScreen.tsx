import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PageView } from '@/platform/network/PageView';
import { useLastVisitInformationScreen } from '@/point_of_sale/lastVisit/useLastVisitInformationScreen';
import { WebviewStateEnum } from '@/point_of_sale/lastVisit/WebviewStateEnum';
import { WebViewState } from '@/point_of_sale/lastVisit/WebViewState';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodySmallText } from '@/ui/typography/TypographyIndex';

/** Shows the web page about the last visits to a shop. */
export function LastVisitInformationScreen() {
  const { page, address, state, leave, ...handlers } = useLastVisitInformationScreen();
  const { theme } = useTheme();
  const hasFailed = state === WebviewStateEnum.ERROR;
  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: theme.colors.backgroundColor }]}>
      {state !== WebviewStateEnum.LOADED && (
        <View testID="webview-state" style={styles.state}>
          <WebViewState state={state} onBack={leave} />
        </View>
      )}
      {hasFailed ? (
        <View testID="webview-error" style={styles.state}>
          <BodySmallText align="center">Error loading content</BodySmallText>
        </View>
      ) : (
        <PageView ref={page} testID="webview" style={styles.page} address={address} {...handlers} />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  state: { padding: Spacing.MEDIUM },
  page: { flex: 1 },
});
