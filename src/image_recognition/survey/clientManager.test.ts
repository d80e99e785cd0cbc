import { gql } from '@apollo/client';
import { clientManager } from '@/image_recognition/survey/clientManager';

it('keeps the first client, which sends its key and stores no answer', async () => {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      async () => new Response('{"data":{"survey":{"__typename":"S","id":"1"}}}'),
    );
  const client = clientManager.getInstance({ apiKey: 'first', appSyncAddress: 'a.b/c' });
  expect(clientManager.getInstance({ apiKey: 'second', appSyncAddress: '' })).toBe(client);

  const query = gql`
    {
      survey {
        id
      }
    }
  `;
  await client.query({ query });
  const { data } = await client.query({ query });

  expect(data).toMatchObject({ survey: { id: '1' } });
  expect(fetch).toHaveBeenCalledTimes(2);
  const [url, request] = fetch.mock.calls[0];
  expect(url).toBe('https://a.b%2Fc.appsync-api.us-east-1.amazonaws.com/graphql');
  expect(new Headers(request?.headers).get('x-api-key')).toBe('first');
});
