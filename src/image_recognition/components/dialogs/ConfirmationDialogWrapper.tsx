import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ConfirmationDialog } from '@/image_recognition/components/dialogs/ConfirmationDialog';
import { ModalWindow } from '@/ui/components/ModalWindow';

interface ConfirmationDialogWrapperProps extends Pick<
  ComponentProps<typeof ConfirmationDialog>,
  'description'
> {
  isOpen: boolean;
  /** The title's translation key. */
  title: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/** A yes-or-no question in a window of its own. */
export function ConfirmationDialogWrapper({
  isOpen,
  title,
  description,
  onConfirm,
  onCancel,
}: ConfirmationDialogWrapperProps) {
  const { t } = useTranslation();
  return (
    <ModalWindow transparent animationType="fade" visible={isOpen} onRequestClose={onCancel}>
      <ConfirmationDialog
        title={t(title)}
        description={description}
        buttons={{
          confirm: { label: t(Resources.YES), action: onConfirm },
          cancel: { label: t(Resources.NO), action: onCancel },
        }}
      />
    </ModalWindow>
  );
}
