import { Circle, G, Path } from 'react-native-svg';

interface WarningBadgeProps {
  /** The badge's centre in the icon. */
  x: number;
  y: number;
}

/** The round badge of the connection icons. Its colours can't be changed. */
export function WarningBadge({ x, y }: WarningBadgeProps) {
  return (
    <G x={x} y={y}>
      <Circle r={20} fill="#FCCE48" />
      <Path
        d="M-2.54-10.95A1 1 0 0 1 -1.55-12L1.55-12A1 1 0 0 1 2.54-10.95L1.85 2.05A1 1 0 0 1 .85 3L-.85 3A1 1 0 0 1 -1.85 2.05ZM-2.6 8A2.6 2.6 0 1 1 2.6 8A2.6 2.6 0 1 1 -2.6 8Z"
        fill="#000"
      />
    </G>
  );
}
