import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';

type DangerButtonProps = Partial<CoreButtonProps>;

export function DangerButton({ type = 'danger', ...props }: DangerButtonProps) {
  return <CoreButton {...props} type={type} />;
}
