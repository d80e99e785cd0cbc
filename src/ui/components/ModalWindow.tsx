import { Modal, type ModalProps } from 'react-native';
import { TouchCover } from '@/ui/components/TouchCover';
import { useTouchCover } from '@/ui/hooks/useTouchCover';

/** A window over all screens. The second tap of a double tap that opens or closes it hits nothing. */
export function ModalWindow({ visible = true, children, ...props }: ModalProps) {
  useTouchCover(visible);
  return (
    <Modal visible={visible} {...props}>
      {children}
      <TouchCover />
    </Modal>
  );
}
