import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { DialogCard, type DialogButton } from '@/image_recognition/components/dialogs/DialogCard';
import { DiscardChangesDialogTestIds } from '@/image_recognition/components/testIds';
import { VGap } from '@/ui/components/VGap';
import { useTouchCover } from '@/ui/hooks/useTouchCover';
import { Color } from '@/ui/theme/Color';
import { BodyText } from '@/ui/typography/TypographyIndex';

type Button = Partial<DialogButton> & Pick<DialogButton, 'action'>;

interface DiscardChangesDialogProps {
  title?: string;
  /** The dialog adds the final period. */
  description?: string;
  /** `confirm` keeps the changes, `cancel` discards them. */
  buttons: { confirm: Button; cancel: Button };
}

const { keepButton, discardButton, ...ids } = DiscardChangesDialogTestIds;
const testIDs = { ...ids, confirmButton: keepButton, cancelButton: discardButton };

/** Asks whether to keep or discard changes, and is open as long as it is rendered. */
export function DiscardChangesDialog({ title, description, buttons }: DiscardChangesDialogProps) {
  const { t } = useTranslation();
  const { confirm, cancel } = buttons;
  useTouchCover(true);
  return (
    <DialogCard
      testIDs={testIDs}
      title={title ?? t(Resources.RI_DISCARD_EDIT)}
      buttons={{
        confirm: { label: confirm.label ?? t(Resources.KEEP), action: confirm.action },
        cancel: { label: cancel.label ?? t(Resources.DISCARD), action: cancel.action },
      }}
    >
      <BodyText testID={testIDs.description} color={Color.BLACK_800}>
        {description ?? t(Resources.RI_COMPLETED_INFORMATION_WILL_BE_DISCARDED)}.
      </BodyText>
      <VGap medium />
    </DialogCard>
  );
}
