import { CircleButton, type CircleButtonProps } from '@/ui/components/buttons/CircleButton';

type SecondaryCircleButtonProps = Partial<CircleButtonProps>;

export function SecondaryCircleButton({
  type = 'secondary',
  ...props
}: SecondaryCircleButtonProps) {
  return <CircleButton {...props} type={type} />;
}
