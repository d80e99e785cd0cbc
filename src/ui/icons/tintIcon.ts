import { cloneElement, type ReactElement } from 'react';
import type { ColorValue } from 'react-native';
import type { IconProps } from '@/ui/icons/IconProps';

interface TintedProps extends IconProps {
  /** Of the Perfect Store star, which has two. */
  colors?: { body: ColorValue; star: ColorValue };
}

/** A caller's icon in one colour, at its own size or else the given one. */
export function tintIcon(icon: ReactElement<TintedProps>, color: ColorValue, size: number) {
  return cloneElement(icon, {
    color,
    colors: { body: color, star: color },
    width: icon.props.width ?? size,
    height: icon.props.height ?? size,
  });
}
