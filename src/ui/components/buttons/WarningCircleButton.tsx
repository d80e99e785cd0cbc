import { CircleButton, type CircleButtonProps } from '@/ui/components/buttons/CircleButton';

type WarningCircleButtonProps = Partial<CircleButtonProps>;

export function WarningCircleButton({ type = 'warning', ...props }: WarningCircleButtonProps) {
  return <CircleButton {...props} type={type} />;
}
