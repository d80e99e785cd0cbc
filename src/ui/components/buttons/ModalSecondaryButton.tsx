import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';

type ModalSecondaryButtonProps = Omit<CoreButtonProps, 'type' | 'fill' | 'size' | 'shape'>;

/** A dialog's action beside its main one. */
export function ModalSecondaryButton(props: ModalSecondaryButtonProps) {
  return <CoreButton {...props} type="modal" fill="none" size="medium" shape="default" />;
}
