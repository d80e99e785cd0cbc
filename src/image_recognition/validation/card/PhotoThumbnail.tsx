import { useState } from 'react';
import { Image, type ImageProps } from '@/image_recognition/components/Image';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import { getThumbnailFullPath } from '@/image_recognition/files/PhotoPathUtils';

interface PhotoThumbnailProps extends Omit<ImageProps, 'source' | 'onError'> {
  /** The photo's address. */
  photo: string;
}

/** Shows a photo's thumbnail, or the photo itself if there is no thumbnail. */
export function PhotoThumbnail({ photo, ...props }: PhotoThumbnailProps) {
  const [hasThumbnail, setHasThumbnail] = useState(true);
  const path = hasThumbnail ? getThumbnailFullPath(photo) : photo;
  return (
    <Image
      {...props}
      source={{ uri: formatFilePhotoPath(path) }}
      onError={() => setHasThumbnail(false)}
    />
  );
}
