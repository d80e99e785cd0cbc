import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

export function EmptyResult() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: theme.colors.background }]}>
      <View style={styles.column}>
        <Headline6Text align="center" color={Color.BLACK_900}>
          {t(Resources.RI_MY_PERFORMANCE_EMPTY_RESULT_HEADLINE)}
        </Headline6Text>
        <VGap medium />
        <BodyText align="center" color={Color.BLACK_900}>
          {t(Resources.RI_MY_PERFORMANCE_EMPTY_RESULT_DETAIL)}
        </BodyText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  column: { width: 280 },
});
