import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Spacing } from '@/ui/theme/Spacing';

interface FooterButton {
  label: string;
  onPress: () => void;
}

export interface ResultListFooterProps {
  primaryButton: FooterButton;
  secondaryButton: FooterButton & { visible: boolean };
}

export function ResultListFooter({ primaryButton, secondaryButton }: ResultListFooterProps) {
  return (
    <View testID="result-list-footer" style={styles.footer}>
      {secondaryButton.visible && (
        <PrimaryButton
          testID="result-list-secondary-button"
          block
          size="large"
          fill="none"
          onPress={secondaryButton.onPress}
        >
          {secondaryButton.label}
        </PrimaryButton>
      )}
      <PrimaryButton
        // Creates another button for another label: a press on one must not block the next.
        key={primaryButton.label}
        testID="result-list-primary-button"
        block
        size="large"
        onPress={primaryButton.onPress}
      >
        {primaryButton.label}
      </PrimaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    gap: Spacing.SMALL,
    paddingTop: Spacing.MEDIUM,
    paddingBottom: Spacing.MEDIUM,
    paddingHorizontal: Spacing.MEDIUM,
  },
});
