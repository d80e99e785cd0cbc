import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';

type PrimaryButtonProps = Partial<CoreButtonProps>;

export function PrimaryButton({ type = 'primary', ...props }: PrimaryButtonProps) {
  return <CoreButton {...props} type={type} />;
}
