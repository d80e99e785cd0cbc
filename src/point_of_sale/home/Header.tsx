import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/home/Header.styles';
import type { useAddressInfo } from '@/point_of_sale/home/state/useAddressInfo';
import { Touchable } from '@/ui/components/Touchable';
import { VGap } from '@/ui/components/VGap';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

interface HeaderProps {
  addressInfo: ReturnType<typeof useAddressInfo>;
  /** The name to show until the host answers. */
  posName?: string;
  /** The address to show when neither the host nor the last sync has one. */
  posAddress?: string;
  onSeeMapPress: (latitude: number, longitude: number) => void;
}

/** The shop's name and address. */
export function Header({ addressInfo, posName, posAddress, onSeeMapPress }: HeaderProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { lat, long, address, storeName } = addressInfo;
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

/** Compares with null, because 0 is a valid coordinate. */
const hasLatLong = (latitude?: number | null, longitude?: number | null): boolean =>
  latitude != null && longitude != null;
