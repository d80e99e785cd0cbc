import { CircleButton, type CircleButtonProps } from '@/ui/components/buttons/CircleButton';

type DangerCircleButtonProps = Partial<CircleButtonProps>;

export function DangerCircleButton({ type = 'danger', ...props }: DangerCircleButtonProps) {
  return <CircleButton {...props} type={type} />;
}
