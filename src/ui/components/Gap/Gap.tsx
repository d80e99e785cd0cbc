import { View } from 'react-native';
import { getGapSize, type GapProps } from '@/ui/components/Gap/getGapSize';

/** Keeps the items of a row apart. */
export function Gap(props: GapProps) {
  return <View testID="gap" style={{ marginRight: getGapSize(props) }} />;
}
