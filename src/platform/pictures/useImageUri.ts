import { useEffect, useState } from 'react';
import { files } from '@/platform/files/files';

const PLACES = ['file://', files.documentsFolder, files.cacheFolder];

/**
 * The address under which an image view can show a picture, also one that is stored as a file;
 * undefined until the browser has opened the photo.
 */
export function useImageUri(uri: string): string | undefined {
  const [opened, setOpened] = useState<{ photo: string; uri: string }>();
  // Without a page, as in most tests, no picture is drawn, so none is opened.
  const isPhoto = typeof document !== 'undefined' && PLACES.some((place) => uri.startsWith(place));

  useEffect(() => {
    if (!isPhoto) return;
    let isWanted = true;
    const open = (found: string) => isWanted && setOpened({ photo: uri, uri: found });
    // For a missing photo the view gets an address that fails, and so reports the error.
    files.getUri(uri).then(open, () => open('data:,'));
    return () => {
      isWanted = false;
    };
  }, [isPhoto, uri]);

  if (!isPhoto) return uri;
  return opened?.photo === uri ? opened.uri : undefined;
}
