import { StyleSheet, View } from 'react-native';
import {
  DefaultButton,
  PrimaryButton,
  SecondaryButton,
} from '@/ui/components/buttons/ButtonVariants';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { Headline6Text, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

export interface BottomSheetFooterProps {
  closeText: string;
  submitText: string;
  clearText?: string;
  isSubmitDisabled: boolean;
  isClearVisible?: boolean;
  /** Puts the button that closes the sheet above the other one. */
  isOrderInverted?: boolean;
  onClose: () => void;
  onSubmit: () => void;
  onClear?: () => void;
}

export function BottomSheetFooter({
  closeText,
  submitText,
  clearText,
  isSubmitDisabled,
  isClearVisible = false,
  isOrderInverted = false,
  onClose,
  onSubmit,
  onClear,
}: BottomSheetFooterProps) {
  const submit = (
    <PrimaryButton
      key="submit"
      testID="bottom-sheet-submit-button"
      block
      size="large"
      disabled={isSubmitDisabled}
      onPress={onSubmit}
    >
      <Headline6Text color={Color.WHITE}>{submitText}</Headline6Text>
    </PrimaryButton>
  );
  const close = (
    <SecondaryButton
      key="close"
      testID="bottom-sheet-cancel-button"
      block
      size="large"
      onPress={onClose}
    >
      <SubtitleSmallText color={Color.BLUE_500}>{closeText}</SubtitleSmallText>
    </SecondaryButton>
  );

  return (
    <View style={styles.footer}>
      {isClearVisible && clearText && onClear && (
        <DefaultButton testID="bottom-sheet-clear-button" block size="large" onPress={onClear}>
          <SubtitleSmallText color={Color.BLUE_500}>{clearText}</SubtitleSmallText>
        </DefaultButton>
      )}
      {isOrderInverted ? [close, submit] : [submit, close]}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    gap: Spacing.SMALL,
    padding: Spacing.MEDIUM,
  },
});
