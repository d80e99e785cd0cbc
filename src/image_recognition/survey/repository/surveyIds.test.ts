import {
  mountApplicationId,
  unmountApplicationId,
} from '@/image_recognition/survey/repository/surveyIds';

test.each([
  [10, 5, undefined, '10/5/OTHER', undefined],
  [10, 5, null, '10/5/OTHER', undefined],
  [10, 5, 0, '10/5/0', 0],
])('survey %s, field %s, item %s is %s', (id, fieldId, itemId, applicationId, readItemId) => {
  expect(mountApplicationId(id, fieldId, itemId)).toBe(applicationId);
  expect(unmountApplicationId(applicationId)).toEqual({ id, fieldId, itemId: readItemId });
});

test.each([
  ['x/5/7', { id: NaN, fieldId: 5, itemId: 7 }],
  ['12b/5/7/9', { id: 12, fieldId: 5, itemId: 7 }],
  ['12', { id: 12, fieldId: NaN, itemId: undefined }],
  [null, null],
])('%s reads as %j', (applicationId, parts) => {
  expect(unmountApplicationId(applicationId)).toEqual(parts);
});
