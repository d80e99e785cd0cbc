import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';

type WarningButtonProps = Partial<CoreButtonProps>;

export function WarningButton({ type = 'warning', ...props }: WarningButtonProps) {
  return <CoreButton {...props} type={type} />;
}
