import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { DangerButton } from '@/image_recognition/components/buttons/DangerButton';
import { SecondaryButton } from '@/image_recognition/components/buttons/SecondaryButton';
import { BottomSheetWrapper } from '@/image_recognition/components/dialogs/BottomSheetWrapper';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';
import { DeletionConfirmationBottomSheetTestIds } from '@/image_recognition/components/testIds';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { BodyText, SubtitleText } from '@/ui/typography/TypographyIndex';

interface DeletionConfirmationBottomSheetProps {
  ref?: Ref<SheetControl>;
  title: string;
  subtitle: string;
  labels?: { cancel?: string; confirm?: string };
  onCancel?: () => void | Promise<void>;
  /** Carries out the deletion and tells the user if that fails. The sheet closes either way. */
  onConfirm: () => Promise<void>;
}

export function DeletionConfirmationBottomSheet({
  ref,
  title,
  subtitle,
  labels,
  onCancel,
  onConfirm,
}: DeletionConfirmationBottomSheetProps) {
  const { t } = useTranslation();
  const [isBusy, setIsBusy] = useState(false);
  const sheet = useRef<SheetControl>(null);
  useImperativeHandle(ref, () => sheet.current!, []);

  // The sheet closes even if the action fails.
  const closeAfter = async (action?: () => void | Promise<void>) => {
    try {
      await action?.();
    } catch {
      // The action itself has told the user about the failure.
    }
    sheet.current?.dismiss();
  };
  const confirm = async () => {
    setIsBusy(true);
    await closeAfter(onConfirm);
    setIsBusy(false);
  };

  return (
    <BottomSheetWrapper ref={sheet}>
      <View testID={DeletionConfirmationBottomSheetTestIds.container} style={styles.content}>
        <SubtitleText color={Color.BLACK}>{title}</SubtitleText>
        <BodyText color={Color.BLACK_700}>{subtitle}</BodyText>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <SecondaryButton
              testID={DeletionConfirmationBottomSheetTestIds.cancelButton}
              textStyle={styles.label}
              disabled={isBusy}
              onPress={() => closeAfter(onCancel)}
            >
              {labels?.cancel ?? t(Resources.CANCEL)}
            </SecondaryButton>
          </View>
          <View style={styles.button}>
            <DangerButton
              testID={DeletionConfirmationBottomSheetTestIds.confirmButton}
              textStyle={styles.label}
              disabled={isBusy}
              onPress={confirm}
            >
              {labels?.confirm ?? t(Resources.DELETE)}
            </DangerButton>
          </View>
        </View>
      </View>
    </BottomSheetWrapper>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.MEDIUM, paddingHorizontal: Spacing.LARGE, paddingBottom: Spacing.LARGE },
  buttons: { flexDirection: 'row', gap: Spacing.SMALL },
  button: { flex: 1 },
  label: { fontSize: 15, lineHeight: 20, fontFamily: ThemeFonts.OPEN_SANS_BOLD },
});
