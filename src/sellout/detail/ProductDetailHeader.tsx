import { View } from 'react-native';
import { AlertTags } from '@/sellout/alerts/AlertTags';
import { useAlertTagData } from '@/sellout/alerts/useAlertTagData';
import { useAlertTags } from '@/sellout/alerts/useAlertTags';
import type { SelloutId } from '@/sellout/api/selloutRecords';
import { styles } from '@/sellout/detail/detail.styles';
import { useSelloutPosId } from '@/sellout/useSelloutPosId';
import { Color } from '@/ui/theme/Color';
import { BodySmallText, Headline6Text } from '@/ui/typography/TypographyIndex';

interface ProductDetailHeaderProps {
  title?: string;
  ean?: string;
  mirvoId?: SelloutId | null;
}

export function ProductDetailHeader({ title = '', ean = '', mirvoId }: ProductDetailHeaderProps) {
  const { data: alertTagsMap } = useAlertTagData({ posId: useSelloutPosId() });
  const { tags, pendingTags } = useAlertTags(mirvoId, alertTagsMap);
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <Headline6Text testID="product-title" color={Color.BLACK_800}>
          {title.toUpperCase()}
        </Headline6Text>
      </View>
      <View style={styles.ean}>
        <BodySmallText testID="product-ean" color={Color.BLACK_500}>
          {`EAN: ${ean}`}
        </BodySmallText>
      </View>
      <AlertTags isDetailsMode tags={tags} pendingTags={pendingTags} />
    </View>
  );
}
