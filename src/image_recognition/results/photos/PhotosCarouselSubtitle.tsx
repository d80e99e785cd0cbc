import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { OverlineText } from '@/ui/typography/TypographyIndex';

interface PhotosCarouselSubtitleProps {
  currentPhotoIndex: number;
  totalPhotos: number;
  /** The distance between the photo and the carousel's lower edge. */
  photoBottom: number;
}

/** Says which photo is shown, such as "2/5". */
export function PhotosCarouselSubtitle({
  currentPhotoIndex,
  totalPhotos,
  photoBottom,
}: PhotosCarouselSubtitleProps) {
  return (
    <View pointerEvents="none" style={[styles.line, { bottom: photoBottom + Spacing.SMALL }]}>
      <View style={styles.pill}>
        <OverlineText>{`${currentPhotoIndex + 1}/${totalPhotos}`}</OverlineText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', width: '100%', alignItems: 'center' },
  pill: {
    paddingHorizontal: Spacing.SMALL,
    paddingVertical: Spacing.MINIMAL,
    borderRadius: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
