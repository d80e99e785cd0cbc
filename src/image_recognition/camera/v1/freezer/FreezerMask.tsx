import Svg, { Path, Rect } from 'react-native-svg';

/** Darkens the picture except where the freezer belongs. The buttons lie on the dark part. */
export const FreezerMask = () => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
    <Path d="M0 0H100V100H0ZM10 10V90H80V10Z" fill="rgba(0, 0, 0, 0.4)" fillRule="evenodd" />
    <Rect
      x={10}
      y={10}
      width={70}
      height={80}
      fill="none"
      stroke="yellow"
      strokeWidth={3}
      vectorEffect="non-scaling-stroke"
    />
  </Svg>
);
