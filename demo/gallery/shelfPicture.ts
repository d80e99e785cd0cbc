import { drawShelf } from '../data/drawShelf';

/** A drawn shelf that replaces a photo. */
export const shelfPicture = {
  uri: `data:image/svg+xml,${encodeURIComponent(drawShelf())}`,
};
