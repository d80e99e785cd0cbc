import { StyleSheet, View } from 'react-native';
import { parseLabelKeyToColorValue } from '@/image_recognition/components/parseLabelKeyToColorValue';
import { ProductCardlabelTestIds } from '@/image_recognition/components/testIds';
import { Spacing } from '@/ui/theme/Spacing';
import { padding } from '@/ui/theme/StylesFactory';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

interface ProductCardLabelProps {
  title: string;
  id: string | number;
  /** The label's kind, such as "mandatory", which decides its colours. */
  labelKey?: string;
}

export function ProductCardLabel({ title, id, labelKey }: ProductCardLabelProps) {
  const { color, backgroundColor } = parseLabelKeyToColorValue(labelKey);
  return (
    <View testID={ProductCardlabelTestIds.container(id)} style={[styles.chip, { backgroundColor }]}>
      <BodySmallInvertText testID={ProductCardlabelTestIds.title(id)} color={color}>
        {title}
      </BodySmallInvertText>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', borderRadius: 16, ...padding(1, Spacing.SMALL) },
});
