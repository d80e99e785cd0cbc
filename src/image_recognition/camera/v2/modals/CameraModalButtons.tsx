import { StyleSheet, View } from 'react-native';
import { SecondaryButton } from '@/ui/components/buttons/ButtonVariants';

interface Answer {
  label: string;
  testID: string;
  onPress: () => void;
}

/** The two answers to a question, side by side if they fit. */
export const CameraModalButtons = ({ answers }: { answers: Answer[] }) => (
  <View style={styles.row}>
    {answers.map(({ label, testID, onPress }) => (
      <SecondaryButton key={testID} block size="large" testID={testID} onPress={onPress}>
        {label}
      </SecondaryButton>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap' },
});
