import {
  ScreenOrientation,
  ZoomFactor,
  ZOOM_FACTOR_TO_DEVICE,
} from '@/image_recognition/state/enums/camera';
import { mapResultFormFieldsToEditField } from '@/image_recognition/state/records/mapResultFormFieldsToEditField';
import { parseUserParamsEntityToParams } from '@/image_recognition/state/records/parseUserParamsEntityToParams';

test.each([
  ['isFreezer', null, undefined],
  ['isFreezer', '', undefined],
  ['isFreezer', 'true', true],
  ['isFreezer', 'True', false],
  ['isFreezer', '1', false],
  ['canEditResults', null, undefined],
  ['canEditResults', '', [0]],
  ['canEditResults', '12, 15', [12, 15]],
  ['canEditResults', '3,,4', [3, 0, 4]],
  ['canEditResults', 'x', [NaN]],
  ['visibleFields', null, undefined],
  ['visibleFields', 'PRICE, FACING_SHELF', ['PRICE', ' FACING_SHELF']],
  ['locale', 'pt-BR', 'pt-BR'],
])('the stored %s %j is read as %j', (field, text, value) => {
  const params = parseUserParamsEntityToParams({ id: 'acme-ana', [field]: text });
  expect(params[field]).toEqual(value);
  expect(params).toMatchObject({ tenant: '', userName: '' });
});

test.each([
  ['prices', 'PRICE'],
  ['priceTagged', 'PRICE_TAG_PRESENCE'],
  ['facingCmPallet', 'FACING_PALLET_CM'],
  ['status', undefined],
  ['promotionalPrice', undefined],
  ['constructor', undefined],
])('the form field %s is configured as %s', (field, name) => {
  expect(mapResultFormFieldsToEditField(field)).toBe(name);
});

test('zoom factors and orientations also answer their names', () => {
  expect(ZoomFactor[0.5]).toBe('ZOOM_0_5X');
  expect(ZOOM_FACTOR_TO_DEVICE[0.5]).toBe('ultra-wide-angle-camera');
  expect(ScreenOrientation[ScreenOrientation.PORTRAIT_UPSIDEDOWN]).toBe('PORTRAIT_UPSIDEDOWN');
});
