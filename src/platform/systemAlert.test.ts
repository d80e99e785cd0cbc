import { getBrowserPhone } from '@/platform/browserPhone';
import { showSystemAlert } from '@/platform/systemAlert';

test('an alert stays until one of its buttons is pressed, which runs after it has closed', () => {
  const seen: unknown[] = [];
  const noteAlert = () => seen.push(getBrowserPhone().alert);
  showSystemAlert({
    title: 'Attention',
    buttons: [{ text: 'Cancel' }, { text: 'Add', onPress: noteAlert }],
  });
  expect(getBrowserPhone().alert?.buttons?.map(({ text }) => text)).toEqual(['Cancel', 'Add']);

  getBrowserPhone().alert?.buttons?.[1].onPress?.();
  expect(seen).toEqual([undefined]);

  showSystemAlert({ title: 'Only to be read' });
  getBrowserPhone().alert?.buttons?.[0].onPress?.();
  expect(getBrowserPhone().alert).toBeUndefined();
});
