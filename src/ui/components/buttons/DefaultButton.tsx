import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';

type DefaultButtonProps = Partial<CoreButtonProps>;

export function DefaultButton({ type = 'default', ...props }: DefaultButtonProps) {
  return <CoreButton {...props} type={type} />;
}
