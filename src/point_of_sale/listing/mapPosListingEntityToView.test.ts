import { mapPosListingEntityToView } from '@/point_of_sale/listing/mapPosListingEntityToView';

const nothing = {
  street: null,
  number: null,
  complement: null,
  neighborhood: null,
  cityName: null,
  zipCode: null,
};
const everything = {
  street: 'Rua A',
  number: '10',
  complement: 'Sala 2',
  neighborhood: 'Centro',
  cityName: 'Recife',
  zipCode: '50000-000',
};

test.each([
  [everything, 'Rua A, 10, Sala 2- Centro, Recife, 50000-000'],
  [{ ...nothing, street: 'Rua A', number: '10', neighborhood: 'Centro' }, 'Rua A, 10- Centro'],
  [{ ...everything, street: null }, undefined],
])('%j has the address %j', (fields, address) => {
  const row = mapPosListingEntityToView({ id: 7, name: 'Mercado Azul', ...fields });
  expect(row).toEqual({ id: 7, title: 'Mercado Azul', address });
});
