import { StyleSheet } from 'react-native';
import { Dot } from '@/ui/components/Dot';
import { Row } from '@/ui/components/Row';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface PhotosCarouselDotsProps {
  currentPhotoIndex?: number;
  photos: readonly string[];
}

const DOT_SIZE = 9;

export function PhotosCarouselDots({ currentPhotoIndex = 0, photos }: PhotosCarouselDotsProps) {
  return (
    <Row justify="center" style={styles.dots}>
      {photos.map((_, index) => (
        <Dot
          key={index}
          size={DOT_SIZE}
          color={index === currentPhotoIndex ? Color.BLACK_500 : Color.BLACK_200}
          style={styles.dot}
        />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  dots: { flexWrap: 'wrap', marginTop: Spacing.SMALL },
  dot: { marginRight: Spacing.EXTRA_SMALL, marginBottom: Spacing.EXTRA_SMALL },
});
