import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { AUTH_TYPE, createAuthLink } from 'aws-appsync-auth-link';
import { settings } from '@/platform/settings';

interface ClientOptions {
  apiKey: string;
  /** The identifier of the AWS AppSync API. */
  appSyncAddress: string;
}

let client: ApolloClient | undefined;

/** One client for the process: later callers get the first one, whatever they pass. */
export const clientManager = {
  getInstance: (options: ClientOptions): ApolloClient => (client ??= createClient(options)),
};

function createClient({ apiKey, appSyncAddress }: ClientOptions): ApolloClient {
  // Encoded, so that no identifier can lead the key to another server.
  const url = settings.graphqlUrlPattern.replace('{api}', encodeURIComponent(appSyncAddress));
  const authLink = createAuthLink({
    url,
    region: 'us-east-1',
    auth: { type: AUTH_TYPE.API_KEY, apiKey },
  });
  const noCache = { fetchPolicy: 'no-cache' } as const;

  return new ApolloClient({
    link: ApolloLink.from([authLink, new HttpLink({ uri: url })]),
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: noCache, query: noCache, mutate: noCache },
    devtools: { enabled: false },
  });
}
