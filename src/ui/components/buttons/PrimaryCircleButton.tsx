import { CircleButton, type CircleButtonProps } from '@/ui/components/buttons/CircleButton';

type PrimaryCircleButtonProps = Partial<CircleButtonProps>;

export function PrimaryCircleButton({ type = 'primary', ...props }: PrimaryCircleButtonProps) {
  return <CircleButton {...props} type={type} />;
}
