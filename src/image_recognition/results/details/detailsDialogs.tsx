import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { DiscardChangesDialog } from '@/image_recognition/components/dialogs/DiscardChangesDialog';

interface DiscardFormChangesDialogProps {
  visible: boolean;
  onKeep: () => void;
  onDiscard: () => void;
}

export function DiscardFormChangesDialog({
  visible,
  onKeep,
  onDiscard,
}: DiscardFormChangesDialogProps) {
  if (!visible) return null;
  return (
    <DiscardChangesDialog
      buttons={{ confirm: { action: onKeep }, cancel: { action: onDiscard } }}
    />
  );
}

interface DeletePriceDialogProps {
  visible: boolean;
  onKeep: () => void;
  onDelete: () => void;
}

/** Here "Keep" is the cancelling button, in the dialog above the confirming one. */
export function DeletePriceDialog({ visible, onKeep, onDelete }: DeletePriceDialogProps) {
  const { t } = useTranslation();
  if (!visible) return null;
  return (
    <DiscardChangesDialog
      buttons={{
        confirm: { label: t(Resources.DELETE), action: onDelete },
        cancel: { label: t(Resources.KEEP), action: onKeep },
      }}
    />
  );
}
