import { View } from 'react-native';

interface AngleSideGuideLineProps {
  side: 'left' | 'right';
  width: number;
  height: number;
  color: string;
}

/** A short line that stays level beside the line that turns with the phone. */
export const AngleSideGuideLine = ({ side, width, height, color }: AngleSideGuideLineProps) => (
  <View
    testID={`angle-guide-line-${side}`}
    style={{ width, height, borderRadius: height, backgroundColor: color }}
  />
);
