import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { StyleSheet, useColorScheme } from 'react-native';
import '@/i18n/i18n';
import { ProductLineRegisterScreen } from '@/product_line_register/ProductLineRegisterScreen';

const choose = (field: string, option: string) => {
  fireEvent.press(screen.getByRole('button', { name: field }));
  fireEvent.press(screen.getByRole('radio', { name: option }));
};
const getOptions = (field: string) => {
  fireEvent.press(screen.getByRole('button', { name: field }));
  const options = screen.getAllByRole('radio').map(({ props }) => props.accessibilityLabel);
  fireEvent.press(screen.getByRole('button', { name: 'Cancelar' }));
  return options;
};

test('a field shows the chosen label, and "Other" asks for a text that survives other choices', () => {
  render(<ProductLineRegisterScreen />);
  expect(screen.getAllByText('Select')).toHaveLength(5);
  expect(getOptions('É orgânico?')).toEqual(['Yes', 'No']);
  expect(getOptions('Sabor')).toEqual(['Original', 'Limão', 'Laranja', 'Uva', 'Other']);

  choose('É orgânico?', 'Yes');
  const organic = within(screen.getByRole('button', { name: 'É orgânico?' }));
  expect(organic.getByText('Yes')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'É orgânico?' }));
  expect(screen.getByRole('radio', { name: 'Yes', checked: true })).toBeTruthy();
  fireEvent.press(screen.getByRole('radio', { name: 'No' }));

  choose('Sabor', 'Other');
  fireEvent.changeText(screen.getAllByLabelText('Sabor')[1], 'Manga');
  choose('Sabor', 'Uva');
  expect(screen.queryByDisplayValue('Manga')).toBeNull();
  choose('Sabor', 'Other');
  expect(screen.getByDisplayValue('Manga')).toBeTruthy();
});

test('in dark mode the fields are dark on a form that stays light', () => {
  jest.mocked(useColorScheme).mockReturnValue('dark');
  render(<ProductLineRegisterScreen />);
  const colors = screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string')
    .map(({ props }) => StyleSheet.flatten(props.style)?.backgroundColor)
    .filter(Boolean);
  expect(colors[0]).toBe('#FFFFFF');
  const field = StyleSheet.flatten(screen.getByRole('button', { name: 'Sabor' }).props.style);
  expect(field.backgroundColor).toBe('#0C0E12');
});
