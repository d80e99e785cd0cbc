import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface ViewAllProductsButtonProps {
  visible: boolean;
  onPress: () => void;
}

export function ViewAllProductsButton({ visible, onPress }: ViewAllProductsButtonProps) {
  const { t } = useTranslation();
  if (!visible) return null;
  return (
    <Touchable
      testID="view-all-products-button"
      accessibilityRole="button"
      onPress={onPress}
      style={styles.link}
    >
      <SubtitleSmallText color={Color.BLUE_500}>
        {t(Resources.RI_PRODUCT_LIST_VIEW_ALL_PRODUCTS)}
      </SubtitleSmallText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: {
    alignSelf: 'center',
    minHeight: 44,
    justifyContent: 'center',
    marginBottom: Spacing.MEDIUM,
  },
});
