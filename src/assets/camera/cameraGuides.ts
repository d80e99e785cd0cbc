/** Animations that show how to move the phone. */
export const cameraGuides: Record<GuideName, number> = {
  'ri-with-distance.gif': require('./ri-with-distance.gif'),
  'ri-without-distance.gif': require('./ri-without-distance.gif'),
  'ri-photo-no-distance.gif': require('./ri-photo-no-distance.gif'),
  'ri-photo-horizontal.gif': require('./ri-photo-horizontal.gif'),
  'ri-photo-freezer.gif': require('./ri-photo-freezer.gif'),
};

type GuideName =
  | 'ri-with-distance.gif'
  | 'ri-without-distance.gif'
  | 'ri-photo-no-distance.gif'
  | 'ri-photo-horizontal.gif'
  | 'ri-photo-freezer.gif';
