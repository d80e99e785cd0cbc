import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { ellipse, size } from '@/ui/theme/StylesFactory';

const TRACK = size(36, 12);
const THUMB_SIZE = 16;
/** Centres the thumb on the round end of the track. */
const THUMB_INSET = (TRACK.height - THUMB_SIZE) / 2;

export const THUMB_TRAVEL = TRACK.width - TRACK.height;

export const styles = StyleSheet.create({
  touchArea: { ...size(40, 40), alignItems: 'center', justifyContent: 'center' },
  track: {
    ...StyleSheet.absoluteFill,
    borderRadius: TRACK.height / 2,
    backgroundColor: Color.BLACK_900,
    opacity: 0.08,
  },
  frame: TRACK,
  thumb: { position: 'absolute', top: THUMB_INSET, ...ellipse(THUMB_SIZE) },
  atStart: { left: THUMB_INSET },
  atEnd: { right: THUMB_INSET },
});
