import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import '@/i18n/i18n';
import { TutorialModal } from '@/image_recognition/camera/tutorial/TutorialModal';
import type { TutorialStep } from '@/image_recognition/camera/tutorial/TutorialStep';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';

const createStep = (title: string, changes?: Partial<TutorialStep>): TutorialStep => ({
  title,
  description: '',
  resource: <Text>picture</Text>,
  ...changes,
});
const isSeen = (id: string) => keyValueStorage.getBoolean(`tutorial.seen.${id}`) === true;

const next = () => fireEvent.press(screen.getByTestId('tutorial-modal-primary-button'));
const getStep = () => [
  screen.getByTestId('tutorial-modal-step-title').props.children,
  screen.queryByTestId('tutorial-modal-step-indicator')?.props.children,
  ...screen.getAllByTestId('button-text').map(({ props }) => props.children),
];

test('a tutorial is over once its last step was passed, and never shows again', () => {
  const onComplete = jest.fn();
  const steps = [
    createStep('a'),
    createStep('b', { buttons: { primary: { label: 'Go on' }, secondary: { label: 'Return' } } }),
    createStep('c', { showCounter: false }),
    createStep('d', { description: 'Last' }),
  ];
  const show = () => render(<TutorialModal steps={steps} tutorialId="x" onComplete={onComplete} />);
  const goBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  show();
  goBack();
  expect(getStep()).toEqual(['a', undefined, 'Next']);
  next();
  expect(getStep()).toEqual(['b', '1 / 2', 'Return', 'Go on']);
  next();
  expect(getStep()).toEqual(['c', undefined, 'Back', 'Next']);
  goBack();
  expect(getStep()[0]).toBe('b');
  screen.unmount();
  expect(isSeen('x')).toBe(false);

  show();
  [1, 2, 3].forEach(next);
  expect(getStep()).toEqual(['d', '2 / 2', 'Back', 'Start']);
  next();
  expect([isSeen('x'), onComplete.mock.calls.length, screen.toJSON()]).toEqual([true, 1, null]);
  screen.unmount();
  show();
  expect(screen.toJSON()).toBeNull();
});

test('a single step can be counted, and steps may go while the last one shows', () => {
  const counted = createStep('a', { showCounter: true });
  const { rerender } = render(<TutorialModal steps={[counted]} tutorialId="y" />);
  expect(getStep()).toEqual(['a', '1 / 1', 'Start']);
  rerender(<TutorialModal steps={[counted, createStep('b')]} tutorialId="y" />);
  next();
  expect(getStep()[0]).toBe('b');
  rerender(<TutorialModal steps={[counted]} tutorialId="y" />);
  expect(getStep()[0]).toBe('a');
});
