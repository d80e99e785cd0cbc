import { CircleButton, type CircleButtonProps } from '@/ui/components/buttons/CircleButton';

type DefaultCircleButtonProps = Partial<CircleButtonProps>;

export function DefaultCircleButton({ type = 'default', ...props }: DefaultCircleButtonProps) {
  return <CircleButton {...props} type={type} />;
}
