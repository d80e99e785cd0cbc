import { memo } from 'react';
import { Text } from 'react-native';
import { Styles } from '@/point_of_sale/listing/home/PosRow.styles';
import type { PosListingItem } from '@/point_of_sale/listing/mapPosListingEntityToView';
import { useOpenPosHome } from '@/point_of_sale/useOpenPosHome';
import { Touchable } from '@/ui/components/Touchable';
import { VGap } from '@/ui/components/VGap';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

interface PosRowProps {
  item: PosListingItem;
}

export const PosRow = memo(function PosRow({ item: { id, title, address } }: PosRowProps) {
  const styles = useStyles(Styles);
  const openPosHome = useOpenPosHome();

  const openDetails = () => void openPosHome({ posId: id, posName: title, posAddress: address });

  return (
    <Touchable testID="pos-row-wrapper" style={styles.row} onPress={openDetails}>
      <Text style={styles.title}>{title}</Text>
      {address && <BodyInvertText color={styles.address.color}>{address}</BodyInvertText>}
      <VGap small />
    </Touchable>
  );
});
