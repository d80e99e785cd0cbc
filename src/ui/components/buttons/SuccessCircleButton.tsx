import { CircleButton, type CircleButtonProps } from '@/ui/components/buttons/CircleButton';

type SuccessCircleButtonProps = Partial<CircleButtonProps>;

export function SuccessCircleButton({ type = 'success', ...props }: SuccessCircleButtonProps) {
  return <CircleButton {...props} type={type} />;
}
