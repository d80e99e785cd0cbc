import type { View } from 'react-native';

/**
 * Offers a picture of the whole view, even of parts outside the screen, to other apps. Answers true
 * if the picture was surely shared, which only an iPhone can tell.
 */
export type SharePicture = (view: View) => Promise<boolean>;
