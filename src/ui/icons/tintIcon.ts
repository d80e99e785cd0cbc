import { cloneElement, type ReactElement } from 'react';
import type { ColorValue } from 'react-native';
import type { IconProps } from '@/ui/icons/IconProps';

interface TintedProps extends IconProps {
  /** The two colours of the Perfect Store star. */
  colors?: { body: ColorValue; star: ColorValue };
}

/** Draws the icon in this colour. If the icon has no size of its own, it gets this one. */
export function tintIcon(icon: ReactElement<TintedProps>, color: ColorValue, size: number) {
  return cloneElement(icon, {
    color,
    colors: { body: color, star: color },
    width: icon.props.width ?? size,
    height: icon.props.height ?? size,
  });
}
