import { serviceUrl } from '@/platform/network/serviceUrl';

const AWS_HOST = '.appsync-api.';

/** AWS has a host of its own for subscriptions; under any other name they have their own path. */
export const getRealtimeUrl = (url: string): string =>
  serviceUrl(
    'ws',
    url.includes(AWS_HOST) ? url.replace(AWS_HOST, '.appsync-realtime-api.') : `${url}/realtime`,
  );
