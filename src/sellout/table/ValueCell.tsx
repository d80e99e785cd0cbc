import { View } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

/** A value of a table's row, or a dash where there is none. */
export function ValueCell({ children, testID }: { children?: string; testID: string }) {
  return (
    <View testID={testID}>
      <BodyInvertText color={Color.BLACK_700}>{children || '–'}</BodyInvertText>
    </View>
  );
}
