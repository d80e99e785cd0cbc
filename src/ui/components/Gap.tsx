import { View } from 'react-native';
import { getGapSize, type GapProps } from '@/ui/components/getGapSize';

/** Keeps the items of a row apart. */
export function Gap(props: GapProps) {
  return <View testID="gap" style={{ marginRight: getGapSize(props) }} />;
}
