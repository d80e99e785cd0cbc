import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Divider } from '@/ui/components/Divider';

/** Describes each piece in one word: a line by its width, a text by its left and right margins. */
function drawPieces(props: ComponentProps<typeof Divider>): string {
  render(<Divider {...props} />);
  const pieces = screen.getByTestId('divider').children as ReactTestInstance[];
  return pieces
    .map(({ props: { style, children } }) => {
      const { marginHorizontal = 0, ...look } = StyleSheet.flatten(style);
      if (!children) return look.flexGrow ? 'fill' : Math.max(look.width, look.minWidth);
      const { marginLeft = marginHorizontal, marginRight = marginHorizontal, fontSize } = look;
      return `${marginLeft}text${marginRight}${fontSize ? '-styled' : ''}`;
    })
    .join(' ');
}

test.each<[string, ComponentProps<typeof Divider>]>([
  ['fill', { align: 'left', alignGap: 40 }],
  ['fill 8text8-styled fill', { children: 'or' }],
  ['0 0text8 fill', { children: 'or', align: 'left' }],
  ['16 8text8 fill', { children: 'or', align: 'left', alignGap: 8 }],
  ['fill 8text0 0', { children: 'or', align: 'right' }],
  ['fill 8text8 40', { children: 'or', align: 'right', alignGap: 40 }],
])('%s with %j', (pieces, props) => {
  expect(drawPieces({ ...props, style: { text: { fontSize: 20 } } })).toBe(pieces);
});
