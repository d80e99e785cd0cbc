import { memo } from 'react';
import { useNaturalSize } from '@/image_recognition/camera/photos/useNaturalSize';
import { Image } from '@/image_recognition/components/Image';
import { PhotoPreviewerTestIds } from '@/image_recognition/components/testIds';
import { ImageResizeModes } from '@/image_recognition/state/enums/camera';

interface PhotoLayoutImageProps {
  uri: string;
  /** The photo's place in its module, from 0. */
  index: number;
  /** Shrinks the photo to a share of its natural size. */
  variableProportion?: number;
}

/** One of several photos, as wide as the screen and in its own proportions. */
export const PhotoLayoutImage = memo(function PhotoLayoutImage({
  uri,
  index,
  variableProportion = 1,
}: PhotoLayoutImageProps) {
  const { width, height } = useNaturalSize(uri);
  return (
    <Image
      testID={PhotoPreviewerTestIds.imageItemFastImage(index)}
      source={{ uri }}
      contentFit={ImageResizeModes.CONTAIN}
      style={{
        width: width * variableProportion,
        height: height * variableProportion,
        flexShrink: 1,
      }}
    />
  );
});
