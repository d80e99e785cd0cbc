import { View } from 'react-native';
import { getGapSize, type GapProps } from '@/ui/components/getGapSize';

/** Keeps the items of a column apart. */
export function VGap(props: GapProps) {
  return <View testID="vgap" style={{ marginBottom: getGapSize(props) }} />;
}
