import { Modal, type ModalProps } from 'react-native';
import { TouchCover } from '@/ui/components/TouchCover';
import { useTouchCover } from '@/ui/hooks/useTouchCover';

/** A window over all screens. When a double tap opens or closes it, the second tap hits nothing. */
export function ModalWindow({ visible = true, children, ...props }: ModalProps) {
  useTouchCover(visible);
  return (
    <Modal visible={visible} {...props}>
      {children}
      <TouchCover />
    </Modal>
  );
}
