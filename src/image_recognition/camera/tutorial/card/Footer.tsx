import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import type { TutorialStep } from '@/image_recognition/camera/tutorial/TutorialStep';
import { TutorialModalTestIds } from '@/image_recognition/camera/tutorial/TutorialModalTestIds';
import { CoreButton } from '@/ui/components/buttons/CoreButton';
import { Row } from '@/ui/components/Row';
import { Spacing } from '@/ui/theme/Spacing';

interface FooterProps {
  /** The step's index, from 0; the first step has no back button. */
  stepIndex: number;
  buttons: NonNullable<TutorialStep['buttons']>;
  onBack: () => void;
  onNext: () => void;
}

export function Footer({ stepIndex, buttons, onBack, onNext }: FooterProps) {
  const { t } = useTranslation();
  const { primary, secondary } = buttons;
  // Without a pause between presses: promoters who know the tutorial can skip through it quickly.
  const look = {
    block: true,
    shape: 'rounded',
    textAlign: 'center',
    debounceMs: 0,
    style: styles.button,
  } as const;
  return (
    <Row style={styles.footer}>
      {stepIndex > 0 && (
        <CoreButton
          {...look}
          testID={TutorialModalTestIds.secondaryButton}
          type={secondary?.type ?? 'black'}
          fill="outline"
          onPress={onBack}
        >
          {secondary?.label ?? t(Resources.BACK)}
        </CoreButton>
      )}
      <CoreButton
        {...look}
        testID={TutorialModalTestIds.primaryButton}
        type={primary?.type ?? 'black'}
        Icon={primary?.icon}
        iconGap={primary?.icon && Spacing.EXTRA_SMALL}
        onPress={onNext}
      >
        {primary?.label}
      </CoreButton>
    </Row>
  );
}

const styles = StyleSheet.create({
  footer: { gap: Spacing.SMALL, padding: Spacing.MEDIUM },
  button: { flexBasis: 0 },
});
