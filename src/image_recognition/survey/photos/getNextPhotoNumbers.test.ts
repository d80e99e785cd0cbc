import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { getNextPhotoNumbers } from '@/image_recognition/survey/photos/getNextPhotoNumbers';

const TIME = '4120-2024-03-05-14-07-09';
const shelf = `V2-1-1-1-STANDARD-${TIME}.jpg`;
const stitched = [1, 2].map((photo) => `V2-4-2-${photo}-STITCH-${TIME}.jpg`);
const freezer2 = `V2-2-2-1-HFREEZER-${TIME}.jpg`;
const freezer2Next = `V2-3-2-2-HFREEZER-${TIME}.jpg`;
const names = [
  shelf,
  freezer2,
  freezer2Next,
  freezer2Next.replace('.jpg', '_thumb.jpg'),
  ...stitched,
  'V2-9-x-1-STANDARD.jpg',
  'V2-9-9.jpg',
  '.DS_Store',
];
const of = (...photos: string[]) =>
  ({ photos: photos.map((name) => ({ uri: `file:///a-b/12-3-a/${name}` })) }) as CapturedModule;

test.each<[string, PhotoMode, object, (number | undefined)[]]>([
  ['first shelf module', 'SUFFICIENT', { names: [] }, [1, 1]],
  ['first freezer', 'HORIZONTAL', { names: [] }, [1, 1, 1]],
  ['new shelf module', 'INSUFFICIENT', {}, [5, 3]],
  ['new freezer', 'HORIZONTAL', {}, [5, 3, 1]],
  ['same freezer', 'HORIZONTAL', { freezerModule: of(freezer2) }, [5, 2, 3]],
  ['freezer without a readable name', 'HORIZONTAL', { freezerModule: of('cache.jpg') }, [5, 3, 1]],
  ['shelf module again', 'SUFFICIENT', { moduleToEdit: of(...stitched) }, [4, 2]],
  ['freezer photo again', 'HORIZONTAL', { moduleToEdit: of(freezer2Next) }, [3, 2, 2]],
])('the numbers of a photo: %s', (_, photoMode, changes, expected) => {
  const numbers = getNextPhotoNumbers({ photoMode, names, ...changes });
  expect([numbers.displayIndex, numbers.groupIndex, numbers.customPhotoIndex]).toEqual([
    expected[0],
    expected[1],
    expected[2],
  ]);
});
