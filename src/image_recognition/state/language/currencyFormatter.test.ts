import { currencyFormatter } from '@/image_recognition/state/language/currencyFormatter';

const real = { decimalSeparator: ',', thousandsSeparator: '.', symbol: 'R$' };

test.each([
  [10.5, real, 'R$ 10,50'],
  [1234567.891, real, 'R$ 1.234.567,89'],
  [-123456, real, 'R$ -123.456,00'],
  [NaN, real, 'R$ 0,00'],
  [999.5, { ...real, significantDigits: 0 }, 'R$ 1.000'],
  [1000, { decimalSeparator: '.', thousandsSeparator: ',', symbol: '$' }, '$ 1,000.00'],
])('%d', (value, format, text) => {
  expect(currencyFormatter(value, format)).toBe(text);
});
