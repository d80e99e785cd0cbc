import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { SafeCurrencyInput } from '@/image_recognition/components/inputs/SafeCurrencyInput';
import { SafeTextInput } from '@/image_recognition/components/inputs/SafeTextInput';

const euros = { prefix: '€ ', delimiter: '.', separator: ',' };

/** Types the texts into a form's amount field; answers what the field shows after each of them. */
function type(texts: string[], format = {}, start: number | null = null) {
  const amounts: (number | null)[] = [];
  function Field() {
    const [amount, setAmount] = useState(start);
    const change = (newAmount: number | null) => {
      amounts.push(newAmount);
      setAmount(newAmount);
    };
    return <SafeCurrencyInput testID="field" value={amount} onChangeValue={change} {...format} />;
  }
  render(<Field />);
  const shown = texts.map((text) => {
    fireEvent.changeText(screen.getByTestId('field'), text);
    return screen.getByTestId('field').props.value;
  });
  return { shown, amounts };
}

test('typed digits push the others to the left', () => {
  expect(type(['1', '€ 0,012', '€ 0,12x', '€ 0,123456'], euros)).toEqual({
    shown: ['€ 0,01', '€ 0,12', '€ 0,12', '€ 1.234,56'],
    amounts: [0.01, 0.12, 1234.56],
  });
});

test.each([
  { from: '12.34 cm', deleted: '12.34 c', start: 12.34, left: 1.23 },
  { from: '0.01', deleted: '0.0', start: 0.01, left: 0 },
  { from: '0.00', deleted: '0.0', start: 0, left: null },
  { from: '12.34', deleted: '', start: 12.34, left: null },
  { from: '0.00', deleted: '5', start: 0, left: 0.05 },
])('"$from" cut to "$deleted" leaves $left', ({ from, deleted, start, left }) => {
  const suffix = from.endsWith('cm') ? ' cm' : '';
  expect(type([deleted], { suffix }, start).amounts).toEqual([left]);
});

test('a number that is none shows the placeholder', () => {
  render(<SafeCurrencyInput testID="field" value={NaN} placeholder="0 cm" />);
  expect(screen.getByTestId('field').props.value).toBe('');
});

test('the text field lets its owner choose the background and focus it', () => {
  const field = createRef<TextInput>();
  const { rerender } = render(<SafeTextInput ref={field} />);
  const getBackground = (testID: string) =>
    StyleSheet.flatten(screen.getByTestId(testID).props.style).backgroundColor;
  expect(getBackground('safe-text-input')).toBe('transparent');
  expect(field.current?.focus).toBeDefined();

  rerender(<SafeTextInput testID="search" style={{ backgroundColor: 'red' }} />);
  expect(getBackground('search')).toBe('red');
});
