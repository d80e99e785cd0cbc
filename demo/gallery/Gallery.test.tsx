import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import '@/i18n/i18n';
import * as recognition from '@/image_recognition/lists/IRComponentsIndex';
import * as perfectStore from '@/perfect_store/lists/PerfectStoreComponentsIndex';
import * as buttons from '@/ui/components/buttons/ButtonsIndex';
import * as cards from '@/ui/components/cards/CardsIndex';
import * as components from '@/ui/components/ComponentsIndex';
import * as results from '@/ui/components/results/ResultsIndex';
import * as filters from '@/ui/filter/FilterKitIndex';
import * as tokenKit from '@/ui/tokens/TokenComponentsIndex';
import { Gallery } from './Gallery';
import { TokenKit } from './TokenKit';

const getMissing = (kit: Record<string, object>) => {
  const isShown = (component: object) => {
    // A memoised component appears in the tree as the component that it wraps.
    const type = 'type' in component ? component.type : component;
    return screen.UNSAFE_queryAllByType(type as ComponentType).length > 0;
  };
  return Object.keys(kit).filter((name) => !isShown(kit[name]));
};

test('the gallery shows every component that screens are made of', () => {
  render(<Gallery />);
  const kit = {
    ...components,
    ...buttons,
    ...cards,
    ...results,
    ...filters,
    ...recognition,
    ...perfectStore,
  };
  expect(getMissing(kit)).toEqual([]);
});

test('the gallery shows every component of the second design system', () => {
  render(<TokenKit />);
  fireEvent.press(screen.getAllByText('Open')[0]);
  expect(getMissing(tokenKit)).toEqual([]);
});
