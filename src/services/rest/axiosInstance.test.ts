import { testHost } from '@demo/host/testHost';
import { testNetwork, type TestRequest } from '@demo/services/testNetwork';
import { axiosInstance } from './axiosInstance';
import { setPreferredLanguageSource } from './preferredLanguage';

const OLD = 'Bearer access-token-1';
const NEW = 'Bearer access-token-2';
const REFRESH = 'api/token/refresh';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const countRequests = (urlPart: string) =>
  testNetwork.requests.filter(({ url }) => url.includes(urlPart)).length;
const hostCalls = (operation: string) =>
  testHost.calls.filter((call) => call.operation === operation);
const refuseOldToken = ({ headers }: TestRequest) =>
  headers.authorization === OLD ? { status: 401 } : { body: { seen: headers.authorization } };

/** Starts the requests and lets all their attempts, waits and time-outs pass. */
async function settle<Result>(...requests: Promise<Result>[]) {
  const outcome = Promise.allSettled(requests);
  await jest.advanceTimersByTimeAsync(120_000);
  return (await outcome).map((one) => (one.status === 'fulfilled' ? one.value : one.reason));
}

test('each request carries the credentials, the project and the language of its moment', async () => {
  testNetwork.answer('GET', 'scores', {});
  setPreferredLanguageSource(() => 'pt-BR');
  await settle(axiosInstance.get('scores'));
  setPreferredLanguageSource(() => undefined);
  testHost.set('AccessInfo', 'currentAccess', {
    client: 'demo.mirvo.example',
    username: 'joão',
    password: 'senha',
    accessToken: '',
  });
  await settle(axiosInstance.get('scores', { baseURL: 'https://sellout.mirvo.example' }));

  expect(testNetwork.requests).toMatchObject([
    {
      url: 'https://demo.mirvo.example/webservices/api/scores',
      headers: {
        authorization: OLD,
        'x-baxel-client': 'ANDROID_APP',
        'x-project-id': '12',
        'accept-language': 'pt-BR',
      },
    },
    {
      url: 'https://sellout.mirvo.example/scores',
      headers: { authorization: 'Basic am/Do286c2VuaGE=' },
    },
  ]);
  expect(testNetwork.requests[1].headers).not.toHaveProperty('accept-language');
});

test('requests refused together share one refresh and are all sent again', async () => {
  testNetwork.answer('POST', REFRESH, { body: { accessToken: 'access-token-2' } });
  testNetwork.answer('GET', 'scores', refuseOldToken);
  testNetwork.answer('POST', 'feedback', (request) => ({
    ...refuseOldToken(request),
    ...(request.headers.authorization === OLD && { status: 403 }),
  }));

  const answers = await settle(
    axiosInstance.get('scores/1'),
    axiosInstance.get('scores/2'),
    axiosInstance.post('feedback', { liked: true }),
  );

  expect(answers.map(({ data }) => data)).toEqual(Array(3).fill({ seen: NEW }));
  expect(testNetwork.requests.filter(({ url }) => url.includes(REFRESH))).toMatchObject([
    {
      url: 'https://auth.mirvo.example/api/token/refresh',
      body: { refreshToken: 'refresh-token-1', accessToken: 'access-token-1', tenantName: 'demo' },
    },
  ]);
  expect(hostCalls('updateAccessToken')).toHaveLength(1);
  expect(
    testNetwork.requests.filter(({ url }) => url.includes('feedback')).map(({ body }) => body),
  ).toEqual([{ liked: true }, { liked: true }]);
});

test('an invalid refresh token logs out once, fails all who wait, and the next refusal starts anew', async () => {
  testNetwork.answer('GET', 'scores', refuseOldToken);
  testNetwork.answer('POST', REFRESH, {
    status: 401,
    body: { error: 'invalid_refresh_token', error_description: 'expired' },
  });

  const failures = await settle(axiosInstance.get('scores/1'), axiosInstance.get('scores/2'));

  expect(failures.map(String)).toEqual(
    Array(2).fill('RefreshTokenException: Refresh token error: invalid_refresh_token - expired'),
  );
  expect(hostCalls('logoutWithoutClearData')).toHaveLength(1);

  testNetwork.answer('POST', REFRESH, { body: { accessToken: 'access-token-2' } });
  const [answer] = await settle(axiosInstance.get('scores/3'));
  expect(answer.data).toEqual({ seen: NEW });
});

describe('a refresh that fails', () => {
  const refusedAgain = { status: 401, body: { error: 'unknown_tenant', error_description: 'x' } };
  const noBodyLine = 'AXIOS_API_CLIENT: Failed to parse refresh token error response';

  test.each([
    [
      'any other refusal',
      () => refusedAgain,
      'Invalid Request error: unknown_tenant - x',
      'logoutApp',
    ],
    ['a refusal without a body', () => ({ status: 401 }), 'status code 401', 'logErrorMessage'],
    ['a broken gateway', () => ({ status: 503 }), 'status code 503', undefined],
    [
      'an answer without a token',
      () => ({ body: { accessToken: '' } }),
      'without an access token',
      undefined,
    ],
    ['a silent gateway', () => new Promise<never>(() => {}), 'timeout of 20000ms', undefined],
  ])('%s', async (_, answer, message, hostCall) => {
    testNetwork.answer('GET', 'scores', refuseOldToken);
    testNetwork.answer('POST', REFRESH, answer);

    const failures = await settle(axiosInstance.get('scores/1'), axiosInstance.get('scores/2'));

    expect(failures.map((failure) => failure.message)).toEqual(
      Array(2).fill(expect.stringContaining(message)),
    );
    expect(countRequests(REFRESH)).toBe(1);
    const told = testHost.calls.filter(({ module }) => module !== 'AccessInfo');
    expect(told.map(({ operation }) => operation)).toEqual(hostCall ? [hostCall] : []);
    if (hostCall === 'logErrorMessage') expect(told[0].args[0]).toBe(noBodyLine);
    expect(hostCalls('updateAccessToken')).toEqual([]);
  });

  test('without a refresh token all fail with the first refusal', async () => {
    testNetwork.answer('GET', 'scores', { status: 401 });
    testHost.set('AccessInfo', 'currentAccess', { client: 'a.b', accessToken: 'x' });

    const failures = await settle(axiosInstance.get('scores/1'), axiosInstance.get('scores/2'));

    expect(failures.map(({ response }) => response.status)).toEqual([401, 401]);
    expect(countRequests(REFRESH)).toBe(0);
  });
});

describe('when another user logs in meanwhile', () => {
  const changeUser = () =>
    testHost.set('AccessInfo', 'currentAccess', {
      client: 'other.mirvo.example',
      username: 'bruno',
      accessToken: 'token-of-bruno',
      refreshToken: 'refresh-token-of-bruno',
    });

  test.each([
    ['a new token', { body: { accessToken: 'access-token-2' } }],
    ['a refusal', { status: 401, body: { error: 'invalid_refresh_token' } }],
  ])('%s for the former one changes nothing', async (_, answer) => {
    testNetwork.answer('GET', 'scores', { status: 401 });
    testNetwork.answer('POST', REFRESH, () => {
      changeUser();
      return answer;
    });

    const [failure] = await settle(axiosInstance.get('scores'));

    expect(failure.response.status).toBe(401);
    expect(testHost.calls.every(({ operation }) => operation === 'currentAccess')).toBe(true);
  });

  test("the former one's request is not sent again", async () => {
    testNetwork.answer('GET', 'scores', () => {
      changeUser();
      return { status: 503 };
    });

    const [failure] = await settle(axiosInstance.get('scores'));

    expect(failure.message).toBe('Another user has logged in.');
    expect(countRequests('scores')).toBe(1);
  });
});

test('a request refused again after its refresh fails without another', async () => {
  testNetwork.answer('POST', REFRESH, { body: { accessToken: 'access-token-2' } });
  testNetwork.answer('GET', 'scores', { status: 401 });

  const [failure] = await settle(axiosInstance.get('scores'));

  expect(failure.response.status).toBe(401);
  expect([countRequests(REFRESH), countRequests('scores')]).toEqual([1, 2]);
});

test('a replay that fails has the same five retries as any request', async () => {
  testNetwork.answer('POST', REFRESH, { body: { accessToken: 'access-token-2' } });
  testNetwork.answer('GET', 'scores', (request) => ({
    status: request.headers.authorization === OLD ? 401 : 503,
  }));

  const [failure] = await settle(axiosInstance.get('scores'));

  expect(failure.response.status).toBe(503);
  expect(countRequests('scores')).toBe(1 + 1 + 5);
});

test('a server that wants to be left alone for a day does not keep the screen waiting', async () => {
  testNetwork.answer('GET', 'scores', { status: 503, headers: { 'Retry-After': '86400' } });
  await settle(axiosInstance.get('scores'));
  expect(countRequests('scores')).toBe(6);
});

test('every attempt has its full time-out', async () => {
  const answerAfter = (milliseconds: number) => () =>
    new Promise<{ status: number }>((resolve) =>
      setTimeout(() => resolve({ status: 503 }), milliseconds),
    );
  testNetwork.answer('GET', 'slow', answerAfter(9_000));

  await settle(axiosInstance.get('slow'));

  expect(countRequests('slow')).toBe(6);
});

test.each([
  'http://demo.mirvo.example/webservices/api/scores',
  'https://demo.mirvo.example@evil.example/scores',
  '//evil.example/scores',
  'https:/\\evil.example/scores',
])('nothing is sent to %s, which would get the access token', async (url) => {
  const [failure] = await settle(axiosInstance.get(url));
  expect(String(failure)).toContain('only goes to the services of this module');
  expect(testNetwork.requests).toEqual([]);
});
