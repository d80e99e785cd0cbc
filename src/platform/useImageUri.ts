import { useEffect, useState } from 'react';
import { files } from '@/platform/files';

const PLACES = ['file://', files.documentsFolder, files.cacheFolder];

/**
 * What an image view has to be given to show a picture, a photo's path or address included;
 * undefined until the browser has opened the photo.
 */
export function useImageUri(uri: string): string | undefined {
  const [opened, setOpened] = useState<{ photo: string; uri: string }>();
  // Where there is no page, as in most tests, nothing is drawn.
  const isPhoto = typeof document !== 'undefined' && PLACES.some((place) => uri.startsWith(place));

  useEffect(() => {
    if (!isPhoto) return;
    let isWanted = true;
    const open = (found: string) => isWanted && setOpened({ photo: uri, uri: found });
    // A photo that isn't there fails in the view, which tells its owner.
    files.getUri(uri).then(open, () => open('data:,'));
    return () => {
      isWanted = false;
    };
  }, [isPhoto, uri]);

  if (!isPhoto) return uri;
  return opened?.photo === uri ? opened.uri : undefined;
}
