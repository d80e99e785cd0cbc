import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';

type SecondaryButtonProps = Omit<CoreButtonProps, 'type' | 'fill'>;

export function SecondaryButton(props: SecondaryButtonProps) {
  return <CoreButton {...props} type="secondary" fill="none" />;
}
