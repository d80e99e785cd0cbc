import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import * as Typography from '@/ui/typography/TypographyIndex';

type Name = keyof typeof Typography;
const components: Record<Name, unknown> = { ...Typography };

/** Draws any component with any property, as a caller without type checks could. */
function draw(name: Name, props: object = {}) {
  const Component = components[name] as ComponentType<object>;
  render(<Component {...props}>Shelf share</Component>);
  const { style, testID, numberOfLines } = screen.getByText('Shelf share').props;
  return { style: StyleSheet.flatten(style), testID, numberOfLines };
}

test.each<[Name, object, object]>([
  ['OverlineText', {}, { fontFamily: 'OpenSans-Bold', textTransform: 'uppercase' }],
  ['OverlineText', { transform: 'none' }, { textTransform: 'none' }],
  ['RobotoOverlineText', { transform: 'none' }, { fontWeight: '700', textTransform: 'uppercase' }],
  ['RobotoBodyText', { line: 0 }, { fontSize: 14, lineHeight: 20 }],
  ['RobotoBodyText', { line: 21 }, { lineHeight: 21 }],
  ['BodyInvertText', { size: 0 }, { fontSize: 13 }],
  ['BodyInvertText', { size: 16 }, { fontSize: 16 }],
  ['BodyInvertText', { size: 16, style: { fontSize: 18 } }, { fontSize: 18 }],
  [
    'BodyLargeText',
    { color: 'red', style: { color: 'blue', margin: 1 } },
    { color: 'red', margin: 1 },
  ],
  ['BodyLargeText', { color: '', style: { color: 'blue' } }, { color: 'blue' }],
  [
    'BodyText',
    { fontStyle: 'italic', color: 'red', style: { color: 'blue' } },
    { fontStyle: 'italic', color: 'blue' },
  ],
  ['Headline4Text', { align: 'center', style: { textAlign: 'right' } }, { textAlign: 'right' }],
  [
    'BodyExtraSmallInvertText',
    { isBold: true },
    { fontFamily: 'OpenSans-SemiBold', fontWeight: 'bold' },
  ],
  [
    'CustomText',
    { size: 20, style: { fontSize: 30, lineHeight: 40 } },
    { fontSize: 20, lineHeight: 40 },
  ],
])('%s with %j draws in %j', (name, props, expected) => {
  expect(draw(name, props).style).toMatchObject(expected);
});

test.each<[Name, object]>([
  ['Headline6Text', { isBold: true }],
  ['SubtitleText', { style: { color: 'red' } }],
  ['BodyExtraSmallInvertText', { isBold: false }],
  ['CustomText', { transform: 'uppercase' }],
  ['RobotoSmallText', { size: 30, transform: 'uppercase' }],
])('%s is not changed by %j', (name, props) => {
  expect(draw(name, props)).toEqual(draw(name));
});

test('only some components take an identifier or a limit of lines', () => {
  const props = { testID: 'share', numberOfLines: 2 };
  expect(draw('CustomText').testID).toBe('custom-text');
  expect(draw('CustomText', props)).toMatchObject({ testID: 'share', numberOfLines: undefined });
  expect(draw('BodyLargeText', props)).toMatchObject({ testID: undefined, numberOfLines: 2 });
  expect(draw('BodyInvertText', props).testID).toBeUndefined();
});
