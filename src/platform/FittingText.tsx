import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { FittingTextProps } from '@/platform/FittingTextProps';

/** One line, whose type shrinks until it fits. */
export function FittingText(props: FittingTextProps) {
  const text = useRef<Text>(null);
  const { fontSize = 14 } = StyleSheet.flatten(props.style);

  const fit = (): void => {
    // Where there is no page, as in most tests, nothing has a width.
    if (typeof document === 'undefined') return;
    const { style, clientWidth, scrollWidth } = resetType(text.current, fontSize);
    if (scrollWidth > clientWidth) {
      style.fontSize = `${Math.floor((fontSize * clientWidth) / scrollWidth)}px`;
    }
  };
  useLayoutEffect(fit);

  return <Text ref={text} {...props} numberOfLines={1} onLayout={fit} />;
}

function resetType(text: unknown, fontSize: number): HTMLElement {
  const element = text as HTMLElement;
  element.style.fontSize = `${fontSize}px`;
  return element;
}
