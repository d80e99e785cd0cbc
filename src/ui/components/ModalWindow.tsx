import { Modal, type ModalProps } from 'react-native';
import { TouchCover } from '@/ui/components/TouchCover';
import { useCoverAfter } from '@/ui/hooks/useCoverAfter';

/** A window over all screens. After its closing a double tap's second tap hits nothing below it. */
export function ModalWindow({ visible = true, children, ...props }: ModalProps) {
  useCoverAfter(visible);
  return (
    <Modal visible={visible} {...props}>
      {children}
      <TouchCover />
    </Modal>
  );
}
