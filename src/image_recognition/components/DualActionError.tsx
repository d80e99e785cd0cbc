import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DualActionErrorTestIds } from '@/image_recognition/components/testIds';
import { PrimaryButton, SecondaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Mask } from '@/ui/components/Mask';
import { VGap } from '@/ui/components/VGap';
import { useTouchCover } from '@/ui/hooks/useTouchCover';
import { InternetWarning } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText, Headline5Text, SubtitleText } from '@/ui/typography/TypographyIndex';

interface DualActionErrorProps {
  title: string;
  description: string;
  retryMessage: string;
  abortMessage: string;
  onRetry: () => void;
  onAbort: () => void;
  /** False hides both buttons. */
  showButtons?: boolean;
  showTryAgainButton?: boolean;
  showAbortButton?: boolean;
  customScreenIcon?: ReactNode;
  customRetryConfig?: {
    disabled?: boolean;
    /** Explains why the button is disabled when the user presses it. */
    disabledTooltipMessage?: string;
    loading?: boolean;
    text?: string;
  };
}

/** A full-screen error with a button to try again and one to give up. */
export function DualActionError({
  title,
  description,
  retryMessage,
  abortMessage,
  onRetry,
  onAbort,
  showButtons = true,
  showTryAgainButton = true,
  showAbortButton = true,
  customScreenIcon = <InternetWarning width={135} height={95} />,
  customRetryConfig: { disabled, disabledTooltipMessage, loading, text } = {},
}: DualActionErrorProps) {
  const { theme } = useTheme();
  const [isTooltipOpen, setIsTooltipOpen] = useState(false);
  // The button works again: the tooltip has nothing to explain, and it covers the other button.
  if (isTooltipOpen && !disabled) setIsTooltipOpen(false);
  useTouchCover(isTooltipOpen);

  return (
    <View
      testID={DualActionErrorTestIds.container}
      style={[styles.container, { backgroundColor: theme.colors.backgroundColor }]}
    >
      <View style={styles.icon}>{customScreenIcon}</View>
      <VGap massive />
      <View style={styles.title}>
        <Headline5Text testID={DualActionErrorTestIds.title} color={Color.BLACK_900} align="center">
          {title}
        </Headline5Text>
      </View>
      <View style={styles.description}>
        <BodyText testID={DualActionErrorTestIds.description} align="center">
          {description}
        </BodyText>
      </View>
      {showButtons && (
        <View style={styles.buttons}>
          {showAbortButton && (
            <>
              <SecondaryButton
                block
                size="large"
                textAlign="center"
                testID={DualActionErrorTestIds.abortButton}
                onPress={onAbort}
              >
                <SubtitleText color={Color.RED_600}>{abortMessage}</SubtitleText>
              </SecondaryButton>
              <VGap small />
            </>
          )}
          {showTryAgainButton && (
            <View>
              {isTooltipOpen && (
                <View style={styles.tooltipPlace}>
                  <View style={styles.tooltip}>
                    <BodyText color={Color.WHITE} align="center" style={styles.tooltipText}>
                      {disabledTooltipMessage}
                    </BodyText>
                  </View>
                </View>
              )}
              <PrimaryButton
                block
                size="large"
                testID={DualActionErrorTestIds.retryButton}
                disabled={disabled}
                loading={loading}
                onPress={onRetry}
                onDisabledPress={() => setIsTooltipOpen(Boolean(disabledTooltipMessage))}
              >
                {text || retryMessage}
              </PrimaryButton>
            </View>
          )}
        </View>
      )}
      <Mask
        visible={isTooltipOpen}
        color={Color.TRANSPARENT}
        opacity={1}
        allowClose
        onPress={setIsTooltipOpen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'center' },
  icon: { alignItems: 'center' },
  title: { marginHorizontal: Spacing.MASSIVE },
  description: { marginTop: Spacing.MEDIUM, marginHorizontal: Spacing.MASSIVE },
  buttons: { marginTop: Spacing.MEDIUM, marginHorizontal: Spacing.MEDIUM },
  tooltipPlace: {
    position: 'absolute',
    bottom: '100%',
    width: '100%',
    alignItems: 'center',
    paddingBottom: Spacing.SMALL,
  },
  tooltip: {
    minWidth: 200,
    alignItems: 'center',
    padding: Spacing.MEDIUM,
    borderRadius: 8,
    backgroundColor: Color.BLACK_900,
  },
  tooltipText: { maxWidth: 200 },
});
