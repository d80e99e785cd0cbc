import { drawShelf } from '../data/drawShelf';

/** A drawn shelf, in place of a photo. */
export const shelfPicture = {
  uri: `data:image/svg+xml,${encodeURIComponent(drawShelf())}`,
};
