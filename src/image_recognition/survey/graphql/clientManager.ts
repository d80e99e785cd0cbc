import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { apolloFetch } from '@/image_recognition/state/foreground/apolloFetch';
import { appVersionLink } from '@/image_recognition/survey/graphql/links/appVersionLink';
import { auditLink } from '@/image_recognition/survey/graphql/links/auditLink';
import { createRealtimeLink } from '@/image_recognition/survey/graphql/links/createRealtimeLink';
import { errorLink } from '@/image_recognition/survey/graphql/links/errorLink';
import { retryLink } from '@/image_recognition/survey/graphql/links/retryLink';
import { subscriptionTimeoutLink } from '@/image_recognition/survey/graphql/links/subscriptionTimeoutLink';
import { traceIDLink } from '@/image_recognition/survey/graphql/links/traceIDLink';
import { serviceUrl } from '@/platform/network/serviceUrl';
import { settings } from '@/platform/settings';

interface ClientOptions {
  apiKey: string;
  /** The identifier of the AWS AppSync API. */
  appSyncAddress: string;
}

const clients = new Map<string, ApolloClient>();

/**
 * Keeps one client for each API and key. For an incomplete configuration the client isn't kept: its
 * requests fail, and the next caller may have a complete one.
 */
export const clientManager = {
  getInstance: (options: ClientOptions): ApolloClient => {
    const { apiKey, appSyncAddress } = options;
    if (!apiKey || !appSyncAddress) return createClient(options);

    const name = JSON.stringify([appSyncAddress, apiKey]);
    const client = clients.get(name) ?? createClient(options);
    clients.set(name, client);
    return client;
  },
};

function createClient(options: ClientOptions): ApolloClient {
  const noCache = { fetchPolicy: 'no-cache' } as const;
  return new ApolloClient({
    link: createLinkChain(options),
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: noCache, query: noCache, mutate: noCache },
    // Otherwise equal operations would share one request, with the time-out of the first one.
    queryDeduplication: false,
    devtools: { enabled: false },
  });
}

/** The links in the order in which a request passes them; answers come back the other way. */
function createLinkChain({ apiKey, appSyncAddress }: ClientOptions): ApolloLink {
  // Encoded, so that no identifier can lead the key to another server.
  const api = encodeURIComponent(appSyncAddress);
  const url = serviceUrl('http', settings.graphqlUrlPattern.replace('{api}', api));
  const isSubscription = ({ operationType }: ApolloLink.Operation) =>
    operationType === 'subscription';

  return ApolloLink.from([
    retryLink,
    errorLink,
    ApolloLink.split(isSubscription, subscriptionTimeoutLink),
    appVersionLink,
    auditLink,
    traceIDLink,
    ApolloLink.split(
      isSubscription,
      createRealtimeLink(url, apiKey),
      new BaseHttpLink({ uri: url, fetch: apolloFetch, headers: { 'x-api-key': apiKey } }),
    ),
  ]);
}
