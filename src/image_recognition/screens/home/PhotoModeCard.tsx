import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PhotoGuide } from '@/image_recognition/components/PhotoGuide';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { Card } from '@/ui/components/cards/Card';
import { CardFooterButton } from '@/ui/components/cards/CardFooterButton';
import { CardBody } from '@/ui/components/cards/CardParts';
import { Touchable } from '@/ui/components/Touchable';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { SubtitleText } from '@/ui/typography/TypographyIndex';

interface PhotoModeCardProps {
  /** The title's translation key. */
  title: string;
  photoMode: PhotoMode;
  onPress: () => void;
  /** Puts the title beside the picture, not above it. */
  isHorizontal?: boolean;
  testID: string;
}

/** Opens the camera for one way of photographing a module. */
export function PhotoModeCard({
  title,
  photoMode,
  onPress,
  isHorizontal = false,
  testID,
}: PhotoModeCardProps) {
  const { t } = useTranslation();
  const { mode } = useTheme();
  const [pictureWidth, setPictureWidth] = useState(0);
  const text = t(title);

  return (
    <Card testID={testID} style={!isHorizontal && styles.card}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={`${text.replace('\n', ' ')}: ${t(Resources.RI_TAKE_PHOTO)}`}
        onPress={onPress}
      >
        <CardBody style={isHorizontal && styles.bodyRow}>
          <View style={isHorizontal ? styles.titleBeside : styles.titleAbove}>
            <SubtitleText color={mode === 'dark' ? Color.BLACK_100 : Color.BLACK_800}>
              {text}
            </SubtitleText>
          </View>
          {!isHorizontal && <VGap xsmall />}
          <View
            style={isHorizontal ? styles.pictureBeside : styles.pictureBelow}
            onLayout={({ nativeEvent }) => setPictureWidth(nativeEvent.layout.width)}
          >
            <PhotoGuide
              photoMode={photoMode}
              width={pictureWidth}
              height={isHorizontal ? HEIGHT_BESIDE : HEIGHT_BELOW}
            />
          </View>
        </CardBody>
      </Touchable>
      <CardFooterButton label={t(Resources.RI_TAKE_PHOTO)} onPress={onPress} />
    </Card>
  );
}

const HEIGHT_BELOW = 180;
const HEIGHT_BESIDE = 140;

const styles = StyleSheet.create({
  card: { flex: 1 },
  bodyRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
  // Reaches into the card's padding: in larger type a long word would break on a small phone.
  titleAbove: { minHeight: 40, marginRight: -Spacing.SMALL },
  titleBeside: { maxWidth: '55%' },
  pictureBelow: { height: HEIGHT_BELOW, alignItems: 'center', justifyContent: 'center' },
  pictureBeside: {
    flex: 1,
    height: HEIGHT_BESIDE,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
