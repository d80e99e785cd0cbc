import { parseResponseErrorStatus, ResponseStateTypes } from './parseResponseErrorStatus';

test.each([
  ['500', { state: ResponseStateTypes.SERVER_ERROR }],
  ['404', { state: ResponseStateTypes.CLIENT_ERROR }],
  ['400', { state: ResponseStateTypes.CLIENT_ERROR }],
  ['401', { state: ResponseStateTypes.UNKNOWN_ERROR, message: '' }],
])('%s', (status, expected) => {
  expect(parseResponseErrorStatus(status)).toEqual(expected);
});
