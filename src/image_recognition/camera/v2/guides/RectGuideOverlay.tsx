import Svg, { Defs, Mask, Rect } from 'react-native-svg';
import { Color } from '@/ui/theme/Color';

const frame = { x: '10%', y: '10%', width: '80%', height: '80%' };

/** Darkens the picture except where the chest freezer belongs. */
export const RectGuideOverlay = () => (
  <Svg width="100%" height="100%">
    <Defs>
      <Mask id="freezer-frame">
        <Rect width="100%" height="100%" fill={Color.WHITE} />
        <Rect {...frame} fill={Color.BLACK} />
      </Mask>
    </Defs>
    <Rect
      width="100%"
      height="100%"
      fill={Color.BLACK}
      fillOpacity={0.4}
      mask="url(#freezer-frame)"
    />
    <Rect {...frame} fill="none" stroke={Color.YELLOW_400} strokeWidth={3} />
  </Svg>
);
