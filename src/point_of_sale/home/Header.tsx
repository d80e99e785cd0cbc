import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { hasLatLong } from '@/point_of_sale/home/hasLatLong';
import { Styles } from '@/point_of_sale/home/Header.styles';
import { useAddressInfo } from '@/point_of_sale/home/state/useAddressInfo';
import { Touchable } from '@/ui/components/Touchable';
import { VGap } from '@/ui/components/VGap';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

interface HeaderProps {
  posId: number;
  /** Shown until the host has named the shop. */
  posName?: string;
  /** Shown when nobody else knows the address. */
  posAddress?: string;
  onSeeMapPress: (latitude: number, longitude: number) => void;
}

/** Which shop it is, and where. */
export function Header({ posId, posName, posAddress, onSeeMapPress }: HeaderProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { lat, long, address, storeName } = useAddressInfo(posId);
  const isOnMap = hasLatLong(lat, long);

  return (
    <View testID="header-container" style={styles.container}>
      <Headline6Text color={styles.text.color}>{storeName || posName}</Headline6Text>
      <VGap small />
      <Touchable
        debounceMs={1000}
        testID="touchable-address"
        accessibilityRole={isOnMap ? 'link' : 'text'}
        disabled={!isOnMap}
        hitSlop={12}
        onPress={() => isOnMap && onSeeMapPress(lat as number, long as number)}
      >
        <BodyText color={styles.text.color}>
          {isOnMap ? (
            <>
              {address}{' '}
              <Text testID="see-map-text" style={styles.link}>
                {t(Resources.PDV_SCREEN_SEE_MAP)}
              </Text>
            </>
          ) : (
            address || posAddress || t(Resources.PDV_SCREEN_NO_ADDRESS)
          )}
        </BodyText>
      </Touchable>
    </View>
  );
}
