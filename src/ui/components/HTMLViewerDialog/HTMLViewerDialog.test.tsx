import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, StyleSheet } from 'react-native';
import { testHost } from '@demo/host/testHost';
import { HTMLViewerDialog } from '@/ui/components/HTMLViewerDialog/HTMLViewerDialog';
import { parseHtml } from '@/ui/components/HTMLViewerDialog/parseHtml';

test('reads paragraphs, nested lists, bold and coloured words', () => {
  const html = `<div style="background-color: blue">
    <p><b><span style="color: #ff4b4b">Which data</span> are
      used?</b></p>
    <p style="text-align: justify">Name &amp; code<br>1 < 2</p>
    <ul><li><strong>Photos</strong>
      <ul><li>To see shelves.</li></ul></li></ul>
    </b>End</div>`;
  expect(
    parseHtml(html).map(({ texts, align, depth, hasBullet }) => [
      `${align ?? ''}${'>'.repeat(depth)}${hasBullet ? '*' : ''}`,
      ...texts.map(({ text, isBold, color }) => `${isBold ? 'b:' : ''}${color ?? ''}${text}`),
    ]),
  ).toEqual([
    ['', 'b:#ff4b4bWhich data', 'b: are used?'],
    ['justify', 'Name & code'],
    ['justify', '1 ', '<', ' 2'],
    ['>*', 'b:Photos', ' '],
    ['>>*', 'To see shelves.'],
    ['', 'End'],
  ]);
});

test('closes by its button and by the system, and logs each drawing, hidden or not', () => {
  const onClose = jest.fn();
  const msg = { html: '<p>Your <b>data</b></p>' };
  const { rerender } = render(<HTMLViewerDialog visible={false} msg={msg} onClose={onClose} />);
  expect(screen.queryByText('Ok')).toBeNull();

  rerender(<HTMLViewerDialog visible msg={msg} onClose={onClose} />);
  expect(StyleSheet.flatten(screen.getByText('data').props.style)).toMatchObject({
    fontFamily: 'OpenSans-Bold',
  });
  fireEvent.press(screen.getByText('Ok'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(testHost.calls).toEqual(
    Array(2).fill({
      module: 'Logger',
      operation: 'audit',
      args: ['[RN] - PrivacyDialog', 'About'],
    }),
  );
});
