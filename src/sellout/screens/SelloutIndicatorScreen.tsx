import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { PerfectStoreDateText } from '@/perfect_store/scores/PerfectStoreDateText';
import { FieldDisplay } from '@/point_of_sale/selloutWidget/FieldDisplay';
import { selloutDataFormat } from '@/point_of_sale/selloutWidget/selloutDataFormat';
import { ddMMMyyyyStringFormat, mmmmmStringFormat } from '@/services/dates/dateStringFormats';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { Divider } from '@/ui/components/Divider';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { useStyles } from '@/ui/theme/useStyles';

/** All sell-out figures of the shop. */
export function SelloutIndicatorScreen() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const navigation = useNavigation();
  const { indicators, lastSalesDate } =
    useRouteParams<typeof NavigationRoutes.SELLOUT_INDICATORS_SCREEN>() ?? {};
  const rows = indicators ?? [];

  const name = t(Resources.SELLOUT_TITLE);
  const title = lastSalesDate ? `${name} | ${mmmmmStringFormat(lastSalesDate)}` : name;
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {lastSalesDate && (
        <PerfectStoreDateText testID="sales-date">
          {`${withColon(t(Resources.SELLOUT_SALES_DATE))} ${ddMMMyyyyStringFormat(lastSalesDate)}`}
        </PerfectStoreDateText>
      )}
      <Divider style={{ container: styles.divider, line: styles.line }} />
      {rows.map(({ description, value }, position) => (
        <View key={`${description}-${position}`}>
          <FieldDisplay
            title={description}
            value={selloutDataFormat(value)}
            showDivider={position < rows.length - 1}
          />
        </View>
      ))}
    </ScrollView>
  );
}

class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      page: { flex: 1, backgroundColor: this.theme.colors.extraWhite },
      content: {
        paddingTop: Spacing.HUGE,
        paddingBottom: Spacing.LARGE,
        paddingHorizontal: Spacing.MEDIUM,
      },
      divider: { marginVertical: Spacing.MEDIUM },
      line: { height: 0.5 },
    });
  }
}
