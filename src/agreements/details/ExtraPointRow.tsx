import { View } from 'react-native';
import type { ExtraPoint } from '@/agreements/api/agreementRecords';
import { AgreementsDivider } from '@/agreements/components/AgreementsDivider';
import { styles } from '@/agreements/details/details.styles';
import { Touchable } from '@/ui/components/Touchable';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyInvertText, BodyLargeText, BodyText } from '@/ui/typography/TypographyIndex';

interface ExtraPointRowProps {
  extraPoint: ExtraPoint;
  onProductsPress: () => void;
}

export function ExtraPointRow({ extraPoint, onProductsPress }: ExtraPointRowProps) {
  const { colors } = useTheme().theme;
  const { subTypeId, subTypeName, brands, skus } = extraPoint;
  return (
    <>
      <View testID={`extra-point-${subTypeId}`} style={styles.row}>
        <BodyText color={colors.textColor} style={styles.wide}>
          {subTypeName}
        </BodyText>
        <BodyText testID="brand-length" color={colors.textColor} style={styles.narrow}>
          {brands.length}
        </BodyText>
        <Touchable
          testID={`extra-point-button-${subTypeId}`}
          style={styles.products}
          onPress={onProductsPress}
        >
          <BodyLargeText
            color={colors.carefulBlue500}
            numberOfLines={1}
            style={styles.productNames}
          >
            {skus.map(({ sku_name }) => sku_name).join(',')}
          </BodyLargeText>
          {skus.length > 1 && (
            <BodyInvertText color={colors.carefulBlue500}>{`+${skus.length}`}</BodyInvertText>
          )}
        </Touchable>
      </View>
      <AgreementsDivider />
    </>
  );
}
