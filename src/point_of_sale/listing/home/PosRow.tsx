import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Text } from 'react-native';
import { Styles } from '@/point_of_sale/listing/home/PosRow.styles';
import type { PosListingItem } from '@/point_of_sale/listing/mapPosListingEntityToView';
import { areRowPressesPaused } from '@/point_of_sale/listing/home/useRowPressPause';
import { CheckIn } from '@/services/host/CheckIn';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { Touchable } from '@/ui/components/Touchable';
import { VGap } from '@/ui/components/VGap';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

interface PosRowProps {
  item: PosListingItem;
}

export const PosRow = memo(function PosRow({ item: { id, title, address } }: PosRowProps) {
  const styles = useStyles(Styles);
  const navigation = useNavigation();

  const openDetails = async () => {
    if (areRowPressesPaused()) return;
    const itineraryDateISO8601 = await CheckIn.getRealDateISO8601();
    // Meanwhile the user may have pressed again, or gone elsewhere.
    if (!navigation.isFocused()) return;
    navigation.navigate(NavigationRoutes.POINT_OF_SALE_SCREEN_NAVIGATOR, {
      screen: NavigationRoutes.POINT_OF_SALE_SCREEN_HOME,
      params: { posId: id, posName: title, posAddress: address, itineraryDateISO8601 },
    });
  };

  return (
    <Touchable testID="pos-row-wrapper" style={styles.row} onPress={openDetails}>
      <Text style={styles.title}>{title}</Text>
      {address && <BodyInvertText color={styles.address.color}>{address}</BodyInvertText>}
      <VGap small />
    </Touchable>
  );
});
