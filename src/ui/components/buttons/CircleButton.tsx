import type { ReactElement } from 'react';
import { View } from 'react-native';
import { CoreButton, type CoreButtonProps } from '@/ui/components/buttons/CoreButton';
import type { ButtonSize } from '@/ui/components/buttons/getIconSize';
import type { IconProps } from '@/ui/icons/IconProps';
import { Spacing } from '@/ui/theme/Spacing';
import { size as sizeStyle } from '@/ui/theme/StylesFactory';

export interface CircleButtonProps extends Omit<
  CoreButtonProps,
  'size' | 'shape' | 'Icon' | 'children'
> {
  size?: ButtonSize;
  /** The button's icon. */
  children?: ReactElement<IconProps>;
}

const DIAMETERS: Record<ButtonSize, number> = {
  small: Spacing.HUGE,
  medium: Spacing.MASSIVE,
  large: Spacing.HUGE + Spacing.LARGE,
};

/** The base of the round buttons. The icon has the same size in all of them. */
export function CircleButton({ size = 'medium', children, ...props }: CircleButtonProps) {
  return (
    <View testID="circle-button-wrapper" style={sizeStyle(DIAMETERS[size], DIAMETERS[size])}>
      <CoreButton {...props} shape="circle" Icon={children} />
    </View>
  );
}
