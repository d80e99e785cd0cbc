import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divisor } from '@/image_recognition/camera/photos/Divisor';
import { getStackProportion } from '@/image_recognition/camera/photos/getStackProportion';
import { PhotoLayoutImage } from '@/image_recognition/camera/photos/PhotoLayoutImage';
import { PhotoNumber } from '@/image_recognition/camera/photos/PhotoNumber';
import { PhotoNumberLabel } from '@/image_recognition/camera/photos/PhotoNumberLabel';
import { heightPercentageToDP } from '@/image_recognition/components/screenScale';
import { PhotoPreviewerTestIds } from '@/image_recognition/components/testIds';

interface ThreePhotoLayoutProps {
  /** The photos' addresses; only the first three are shown. */
  images: string[];
  /** Shows the photos' numbers and the seams between them. */
  displayMasks?: boolean;
}

const OVERLAP = heightPercentageToDP('-9.5%');
const NUMBERS = Object.values(PhotoNumber);

export function ThreePhotoLayout({ images, displayMasks = true }: ThreePhotoLayoutProps) {
  const [proportion, setProportion] = useState(0);
  return (
    <View
      testID={PhotoPreviewerTestIds.threePhotoLayoutContainer}
      style={styles.stack}
      onLayout={({ nativeEvent }) => setProportion(getStackProportion(nativeEvent.layout))}
    >
      {proportion > 0 &&
        images.slice(0, NUMBERS.length).map((uri, index) => (
          <View
            key={NUMBERS[index]}
            style={{
              zIndex: NUMBERS.length - index,
              marginTop: index > 0 ? OVERLAP * proportion : 0,
            }}
          >
            <PhotoLayoutImage uri={uri} index={index} variableProportion={proportion} />
            {displayMasks && <PhotoNumberLabel number={NUMBERS[index]} />}
            {displayMasks && NUMBERS[index] !== PhotoNumber.THIRD && <Divisor />}
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
});
