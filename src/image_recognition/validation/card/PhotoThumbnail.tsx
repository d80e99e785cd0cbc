import { useState } from 'react';
import { Image, type ImageProps } from '@/image_recognition/components/Image';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import { getThumbnails } from '@/image_recognition/validation/getThumbnails';

interface PhotoThumbnailProps extends Omit<ImageProps, 'source' | 'onError'> {
  /** The photo's address. */
  photo: string;
}

/** Shows a photo's thumbnail, or the photo itself if there is no thumbnail. */
export function PhotoThumbnail({ photo, ...props }: PhotoThumbnailProps) {
  const [hasThumbnail, setHasThumbnail] = useState(true);
  const [thumbnail] = getThumbnails([{ uri: photo }]);
  return (
    <Image
      {...props}
      source={{ uri: hasThumbnail ? thumbnail : formatFilePhotoPath(photo) }}
      onError={() => setHasThumbnail(false)}
    />
  );
}
