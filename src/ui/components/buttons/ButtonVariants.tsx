import { CircleButton, type CircleButtonProps } from '@/ui/components/buttons/CircleButton';
import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';
import type { ButtonType } from '@/ui/components/buttons/getButtonColors';

/** Makes a button whose type is `usualType` unless the caller sets another. */
const createButton = (usualType: ButtonType) =>
  function Button({ type = usualType, ...props }: Partial<CoreButtonProps>) {
    return <CoreButton {...props} type={type} />;
  };

const createCircleButton = (usualType: ButtonType) =>
  function RoundButton({ type = usualType, ...props }: Partial<CircleButtonProps>) {
    return <CircleButton {...props} type={type} />;
  };

export const DangerButton = createButton('danger');
export const DefaultButton = createButton('default');
export const PrimaryButton = createButton('primary');
export const SuccessButton = createButton('success');
export const WarningButton = createButton('warning');

export const DangerCircleButton = createCircleButton('danger');
export const DefaultCircleButton = createCircleButton('default');
export const PrimaryCircleButton = createCircleButton('primary');
export const SecondaryCircleButton = createCircleButton('secondary');
export const SuccessCircleButton = createCircleButton('success');
export const WarningCircleButton = createCircleButton('warning');

export function SecondaryButton(props: Omit<CoreButtonProps, 'type' | 'fill'>) {
  return <CoreButton {...props} type="secondary" fill="none" />;
}

/** The button beside a dialog's main button. */
export function ModalSecondaryButton(
  props: Omit<CoreButtonProps, 'type' | 'fill' | 'size' | 'shape'>,
) {
  return <CoreButton {...props} type="modal" fill="none" size="medium" shape="default" />;
}
