import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';

type SuccessButtonProps = Partial<CoreButtonProps>;

export function SuccessButton({ type = 'success', ...props }: SuccessButtonProps) {
  return <CoreButton {...props} type={type} />;
}
