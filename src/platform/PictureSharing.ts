import type { View } from 'react-native';

/**
 * Offers a picture of the whole view to other apps, also of what lies off the screen. Answers true
 * when it was surely shared: only an iPhone tells that from a cancelled sheet.
 */
export type SharePicture = (view: View) => Promise<boolean>;
