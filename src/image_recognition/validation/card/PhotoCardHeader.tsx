import { StyleSheet, View } from 'react-native';
import { horizontalScale, verticalScale } from '@/image_recognition/components/screenScale';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import {
  PhotoCardMenu,
  type PhotoCardMenuProps,
} from '@/image_recognition/validation/card/PhotoCardMenu';
import { PhotoCardTitle } from '@/image_recognition/validation/card/PhotoCardTitle';
import { ProtocolIcon } from '@/image_recognition/validation/card/ProtocolIcon';
import { Row } from '@/ui/components/Row';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface PhotoCardHeaderProps extends PhotoCardMenuProps {
  photoMode: PhotoMode;
}

/** Covers the top of the photos. Only the menu reacts to a press; elsewhere, the photos do. */
export function PhotoCardHeader({ photoMode, ...menu }: PhotoCardHeaderProps) {
  return (
    <Row align="center" justify="space-between" style={styles.row}>
      <View style={styles.protocol}>
        <ProtocolIcon protocolType={photoMode} />
      </View>
      <PhotoCardTitle title={menu.title} />
      <PhotoCardMenu {...menu} />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    gap: Spacing.SMALL,
    padding: Spacing.SMALL,
    pointerEvents: 'box-none',
  },
  protocol: {
    width: horizontalScale(28),
    height: verticalScale(28),
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
    pointerEvents: 'none',
  },
});
