import { useCallback, useState } from 'react';
import { Dimensions, View } from 'react-native';
import { Carousel } from 'react-native-reanimated-carousel';
import { useCarouselDrag } from '@/image_recognition/components/useCarouselDrag';
import { CarouselItem } from '@/image_recognition/results/photos/CarouselItem';
import { PhotosCarouselDots } from '@/image_recognition/results/photos/PhotosCarouselDots';
import { PhotosCarouselSubtitle } from '@/image_recognition/results/photos/PhotosCarouselSubtitle';
import { resultScreenImages } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';
import { Spacing } from '@/ui/theme/Spacing';

const getCarouselSize = () => {
  const { width, height } = Dimensions.get('window');
  return { width: width - 2 * Spacing.MEDIUM, height: 0.6 * height };
};

/** The photos on which the products were recognised. */
export function PhotosCarousel() {
  const photos = useSignal(resultScreenImages);
  const [size] = useState(getCarouselSize);
  const [index, setIndex] = useState(0);
  const [ratios, setRatios] = useState<Record<string, number>>({});
  const drag = useCarouselDrag({ count: photos.length, width: size.width });
  const followDrag = useCallback(
    (progress: number) => {
      const nearest = Math.round(progress);
      setIndex(nearest >= photos.length ? 0 : nearest);
    },
    [photos.length],
  );
  if (photos.length === 0) return null;
  // The photo is centred on its page and as large as possible.
  const photoHeight = Math.min(size.height, size.width * (ratios[photos[index]] ?? Infinity));

  return (
    <View testID="result-photos" style={{ marginBottom: Spacing.MEDIUM }}>
      <View>
        <Carousel
          data={photos}
          keyExtractor={(photo, place) => `${place}-${photo}`}
          renderItem={({ item }) => (
            <CarouselItem
              item={item}
              onShape={(ratio) => setRatios((known) => ({ ...known, [item]: ratio }))}
            />
          )}
          itemSize={size.width}
          renderWindowSize={5}
          onProgressChange={followDrag}
          onSnapToItem={setIndex}
          {...drag}
          style={size}
        />
        <PhotosCarouselSubtitle
          currentPhotoIndex={index}
          totalPhotos={photos.length}
          photoBottom={(size.height - photoHeight) / 2}
        />
      </View>
      <PhotosCarouselDots currentPhotoIndex={index} photos={photos} />
    </View>
  );
}
