import { StyleSheet, View } from 'react-native';
import { Divisor } from '@/image_recognition/camera/photos/Divisor';
import { PhotoLayoutImage } from '@/image_recognition/camera/photos/PhotoLayoutImage';
import { PhotoNumber } from '@/image_recognition/camera/photos/PhotoNumber';
import { PhotoNumberLabel } from '@/image_recognition/camera/photos/PhotoNumberLabel';
import { heightPercentageToDP } from '@/image_recognition/components/screenScale';
import { PhotoPreviewerTestIds } from '@/image_recognition/components/testIds';

interface TwoPhotoLayoutProps {
  images: string[];
  /** Shows the photos' numbers and the seam between them. */
  displayMasks?: boolean;
}

export function TwoPhotoLayout({ images, displayMasks = true }: TwoPhotoLayoutProps) {
  const [first, second] = images;
  return (
    <View testID={PhotoPreviewerTestIds.twoPhotoLayoutContainer} style={styles.stack}>
      <View style={styles.first}>
        <PhotoLayoutImage uri={first} index={0} />
        {displayMasks && <PhotoNumberLabel number={PhotoNumber.FIRST} />}
        {displayMasks && <Divisor />}
      </View>
      <View style={styles.second}>
        <PhotoLayoutImage uri={second} index={1} />
        {displayMasks && <PhotoNumberLabel number={PhotoNumber.SECOND} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flexGrow: 1, width: '100%', justifyContent: 'center' },
  first: { zIndex: 1 },
  second: { flexShrink: 1, marginTop: heightPercentageToDP('-10%') },
});
