import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View } from 'react-native';
import type { ReactTestInstance, ReactTestRendererJSON } from 'react-test-renderer';
import { DividedView } from '@/ui/components/DividedView';
import { Gap } from '@/ui/components/Gap';
import { Grid } from '@/ui/components/Grid';
import { PageIndicators } from '@/ui/components/PageIndicators';
import { VGap } from '@/ui/components/VGap';

const styleOf = ({ props }: ReactTestInstance) => StyleSheet.flatten(props.style);
const childrenOf = (testID: string) => screen.getByTestId(testID).children as ReactTestInstance[];

test.each([
  [{}, 0],
  [{ large: true, small: true }, 8],
  [{ massive: true, huge: true, medium: false }, 32],
])('the gap of %j is %d', (flags, size) => {
  render(
    <>
      <Gap {...flags} />
      <VGap {...flags} />
    </>,
  );
  expect(styleOf(screen.getByTestId('gap'))).toEqual({ marginRight: size });
  expect(styleOf(screen.getByTestId('vgap'))).toEqual({ marginBottom: size });
});

test.each([
  { fill: false, flexGrow: 0 },
  { fill: true, flexGrow: 1 },
])('a grid gives each child a cell of its share of the row: fill $fill', ({ fill, flexGrow }) => {
  render(
    <Grid col={4} rowGap={8} columnGap={6} fill={fill}>
      <Text>a</Text>
      {null}
      {['b', 'c'].map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </Grid>,
  );
  expect(styleOf(screen.getByTestId('grid'))).toMatchObject({
    flexWrap: 'wrap',
    marginBottom: -8,
    marginHorizontal: -3,
  });
  const cells = (screen.toJSON() as ReactTestRendererJSON).children as ReactTestRendererJSON[];
  expect(cells.map(({ props }) => props.style)).toEqual(
    Array(3).fill({ flexBasis: '25%', flexGrow }),
  );
  expect(cells[0].children).toEqual([
    expect.objectContaining({ props: { style: { marginBottom: 8, paddingHorizontal: 3 } } }),
  ]);
});

test('a divider stands between each two children that are there', () => {
  const draw = (names: string[]) => (
    <DividedView testID="list" divider={<View testID="line" />}>
      {null}
      {names.map((name) => (
        <View key={name} testID={name} />
      ))}
      {false}
    </DividedView>
  );
  const { rerender } = render(draw(['a']));
  const getOrder = () => childrenOf('list').map(({ props }) => props.testID);
  expect(getOrder()).toEqual(['a']);
  rerender(draw(['a', 'b', 'c']));
  expect(getOrder()).toEqual(['a', 'line', 'b', 'line', 'c']);
});

test.each([
  [1, ['grey', 'blue', 'grey']],
  [3, ['grey', 'grey', 'grey']],
])('of three dots with page %d current, the colours are %j', (currentPage, colors) => {
  render(
    <PageIndicators
      numPages={3}
      currentPage={currentPage}
      currentIndicatorColor="blue"
      indicatorColor="grey"
      indicatorStyle={{ width: 5, backgroundColor: 'red' }}
    />,
  );
  expect(childrenOf('page-indicators').map(styleOf)).toEqual(
    colors.map((backgroundColor) => expect.objectContaining({ width: 5, backgroundColor })),
  );
});
