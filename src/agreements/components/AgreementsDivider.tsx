import { StyleSheet, View } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export const AgreementsDivider = () => <View testID="agreements-divider" style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    width: '100%',
    height: 1,
    marginVertical: Spacing.SMALL,
    backgroundColor: Color.BLACK_100,
  },
});
