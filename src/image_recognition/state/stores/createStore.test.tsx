import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';

interface Data {
  count: number;
  tags: Set<string>;
  other: { name: string };
}
interface Actions {
  add(tag: string): void;
  reset(): void;
}

const createActions: CreateActions<Data, Actions> = (update, _read, store) => ({
  add: (tag) => update((draft) => draft.tags.add(tag)),
  reset: () => update(store.getInitialState(), true),
});
const createTestStore = () =>
  createStore<Data & Actions>((...operations) => ({
    count: 0,
    tags: new Set<string>(),
    other: { name: 'a' },
    ...createActions(...operations),
  }));

test('publishes a new snapshot that shares what did not change, and none without a change', () => {
  const store = createTestStore();
  const first = store.getState();
  const published: [Data, Data][] = [];
  store.subscribe((next, previous) => published.push([next, previous]));

  first.add('x');
  first.add('x');
  store.setState({ count: 0 });
  const second = store.getState();
  expect(published).toEqual([[second, first]]);
  expect([first.tags.size, second.tags.size]).toEqual([0, 1]);
  expect(second.other).toBe(first.other);

  second.reset();
  expect(store.getState()).toBe(first);
});

test('leaves the records of its callers as free as they were', () => {
  const store = createTestStore();
  const other = { name: 'b' };
  store.setState((draft) => {
    draft.other = other;
  });
  other.name = 'c';
  expect(store.getState().other.name).toBe('c');
});

test('a component follows only the member that it reads', () => {
  const store = createTestStore();
  let drawn = 0;
  const Reader = () => {
    drawn++;
    return <Text>{store.use.count()}</Text>;
  };
  render(<Reader />);
  act(() => store.getState().add('x'));
  expect(drawn).toBe(1);
  act(() => store.setState({ count: 7 }));
  expect(screen.getByText('7')).toBeTruthy();
});
