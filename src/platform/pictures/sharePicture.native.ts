import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { isIOS } from '@/platform/os';
import { plainPath } from '@/platform/files/plainPath';
import type { SharePicture } from '@/platform/pictures/PictureSharing';

export const sharePicture: SharePicture = async (view) => {
  const picture = await captureRef(view, {
    format: 'jpg',
    quality: 0.9,
    // By default, iOS leaves a view blank that is much higher than the screen.
    useRenderInContext: true,
  });
  const url = `file://${plainPath(picture)}`;
  if (isIOS()) return (await Share.share({ url })).action === Share.sharedAction;
  await shareAsync(url, { mimeType: 'image/jpeg' });
  return false;
};
