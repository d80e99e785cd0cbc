import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ComponentProps, type RefObject } from 'react';
import { Modal, StyleSheet, Text } from 'react-native';
import '@/i18n/i18n';
import { BottomSheetWrapper } from '@/image_recognition/components/dialogs/BottomSheetWrapper';
import { ConfirmationDialog } from '@/image_recognition/components/dialogs/ConfirmationDialog';
import { ConfirmationDialogWrapper } from '@/image_recognition/components/dialogs/ConfirmationDialogWrapper';
import { DeletionConfirmationBottomSheet } from '@/image_recognition/components/dialogs/DeletionConfirmationBottomSheet';
import { DiscardChangesDialog } from '@/image_recognition/components/dialogs/DiscardChangesDialog';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';

jest.useFakeTimers();
// The real sheet opens only where it can be measured, which tests can't do.
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@gorhom/bottom-sheet/mock'));

const noAction = { label: '', action() {} };

function trackPresses() {
  const pressed: string[] = [];
  return { pressed, note: (name: string) => () => void pressed.push(name) };
}

/** Opens a sheet and reports its movement, as the real sheet does a little later. */
function openSheet(sheet: RefObject<SheetControl | null>): void {
  sheet.current!.present();
  screen.UNSAFE_getByType(BottomSheetModal).props.onAnimate!(-1, 0, 0, 0);
}

test('discarding changes: keeping them comes first', () => {
  const { pressed, note } = trackPresses();
  const buttons = { confirm: { action: note('confirm') }, cancel: { action: note('cancel') } };
  const { rerender } = render(<DiscardChangesDialog buttons={buttons} />);
  expect(screen.getByText('Discard edit')).toBeTruthy();
  expect(screen.getByText('The completed information will be discarded.')).toBeTruthy();
  expect(screen.getAllByTestId('button-text').map(({ props }) => props.children)).toEqual([
    'Keep',
    'Discard',
  ]);
  fireEvent.press(screen.getByTestId('discard-changes-dialog-keep-button'));
  fireEvent.press(screen.getByTestId('discard-changes-dialog-discard-button'));
  expect(pressed).toEqual(['confirm', 'cancel']);

  rerender(<DiscardChangesDialog buttons={buttons} description="3 prices" />);
  expect(screen.getByText('3 prices.')).toBeTruthy();
});

test.each<[ComponentProps<typeof ConfirmationDialog>['orientation'], string | undefined]>([
  ['LANDSCAPE-LEFT', '90deg'],
  ['LANDSCAPE-RIGHT', '-90deg'],
  ['FACE-UP', undefined],
  [undefined, undefined],
])('the dialog of a phone held %s is turned by %s', (orientation, rotate) => {
  const buttons = { confirm: noAction, cancel: noAction };
  render(<ConfirmationDialog title="Leave?" buttons={buttons} orientation={orientation} />);
  const { style } = screen.getByTestId('confirmation-dialog-container').props;
  expect(StyleSheet.flatten(style).transform).toEqual(rotate && [{ rotate }]);
});

test('a view stands in place of the description', () => {
  const buttons = { confirm: noAction, cancel: noAction };
  render(<ConfirmationDialog title="Leave?" buttons={buttons} description={<Text>Own</Text>} />);
  expect(screen.getByText('Own')).toBeTruthy();
  expect(screen.queryByTestId('confirmation-dialog-description')).toBeNull();
});

test("the system's back request cancels the question", () => {
  const { pressed, note } = trackPresses();
  render(
    <ConfirmationDialogWrapper
      isOpen
      title="ri_message_edit_module"
      onConfirm={note('confirm')}
      onCancel={note('cancel')}
    />,
  );
  expect(screen.getByText('Take photo once again?')).toBeTruthy();
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  fireEvent.press(screen.getByText('Yes'));
  fireEvent.press(screen.getByText('No'));
  expect(pressed).toEqual(['cancel', 'confirm', 'cancel']);
});

test('the deletion sheet closes after the deletion, even one that fails, and is busy until then', async () => {
  const dismiss = jest.spyOn(BottomSheetModal.prototype, 'dismiss');
  const onConfirm = jest.fn<Promise<void>, []>();
  const onCancel = jest.fn();
  const ref = createRef<SheetControl>();
  render(
    <DeletionConfirmationBottomSheet
      ref={ref}
      title=""
      subtitle=""
      onConfirm={onConfirm}
      onCancel={onCancel}
    />,
  );
  openSheet(ref);
  const press = (label: string) => act(async () => void fireEvent.press(screen.getByText(label)));

  let fail = () => {};
  onConfirm.mockReturnValueOnce(new Promise((_, reject) => (fail = () => reject(new Error()))));
  await press('Delete');
  await press('Delete');
  await press('Cancel');
  expect([onConfirm, onCancel, dismiss].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);

  await act(async () => fail());
  expect(dismiss).toHaveBeenCalledTimes(1);
  act(() => screen.UNSAFE_getByType(BottomSheetModal).props.onDismiss!());
  openSheet(ref);
  await press('Cancel');
  expect([onConfirm, onCancel, dismiss].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 2]);
});

test('a sheet that is on its way does in the end what was asked for last', () => {
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  jest.spyOn(BottomSheetModal.prototype, 'present').mockImplementation(note('present'));
  jest.spyOn(BottomSheetModal.prototype, 'dismiss').mockImplementation(note('dismiss'));
  const ref = createRef<SheetControl>();
  render(
    <BottomSheetWrapper ref={ref} onDismiss={note('closed')}>
      {null}
    </BottomSheetWrapper>,
  );
  const sheet = ref.current!;
  const moves = (to: number) =>
    act(() => screen.UNSAFE_getByType(BottomSheetModal).props.onAnimate!(0, to, 0, 0));
  const hasClosed = () => act(() => screen.UNSAFE_getByType(BottomSheetModal).props.onDismiss!());

  // Closing a sheet that was never open would keep it closed for good.
  sheet.dismiss();
  expect(calls.splice(0)).toEqual([]);
  sheet.present();
  sheet.dismiss();
  expect(calls.splice(0)).toEqual(['present']);
  moves(0);
  moves(-1);
  expect(calls.splice(0)).toEqual(['dismiss']);
  sheet.present();
  expect(calls).toEqual([]);
  hasClosed();
  expect(calls.splice(0)).toEqual(['present']);

  // With reduced motion the sheet is there at once; closed by hand, it stays closed.
  act(() => screen.UNSAFE_getByType(BottomSheetModal).props.onChange!(0, 0, 0));
  sheet.dismiss();
  expect(calls.splice(0)).toEqual(['dismiss']);
  sheet.present();
  hasClosed();
  moves(0);
  moves(-1);
  hasClosed();
  expect(calls).toEqual(['present', 'closed']);
});
