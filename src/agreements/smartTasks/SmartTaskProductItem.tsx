import { StyleSheet, View } from 'react-native';
import { useOpenSurvey } from '@/agreements/tasks/useOpenSurvey';
import type { SmartTaskProduct, SurveyId } from '@/services/host/contract';
import { Card } from '@/ui/components/cards/Card';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, size } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { useTheme } from '@/ui/theme/useTheme';
import { BodySmallText, CustomText } from '@/ui/typography/TypographyIndex';

interface SmartTaskProductItemProps {
  product: SmartTaskProduct;
  taskId: SurveyId;
  testId: string;
}

export function SmartTaskProductItem({ product, taskId, testId }: SmartTaskProductItemProps) {
  const { colors } = useTheme().theme;
  const openSurvey = useOpenSurvey();
  return (
    <Touchable testID={testId} onPress={() => openSurvey(taskId)}>
      <Card>
        <View style={styles.row}>
          <View style={styles.product}>
            <CustomText testID="product-name" style={styles.name}>
              {product.name}
            </CustomText>
            <BodySmallText testID="ean" color={Color.BLACK_400}>
              {`EAN: ${product.barCode ?? ''}`}
            </BodySmallText>
          </View>
          <View style={styles.chevron}>
            <ChevronRight color={colors.carefulBlue500} />
          </View>
        </View>
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    ...padding(Spacing.LARGE, Spacing.MEDIUM),
    borderRadius: 4,
    backgroundColor: Color.WHITE,
  },
  product: { flex: 1 },
  name: {
    marginBottom: Spacing.SMALL,
    fontFamily: ThemeFonts.OPEN_SANS_BOLD,
    fontSize: 14,
    fontWeight: '700',
    color: Color.BLACK_800,
  },
  chevron: { ...size(24, 24), alignItems: 'center', justifyContent: 'center' },
});
