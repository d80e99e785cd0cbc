import { serviceUrl } from '@/platform/network/serviceUrl';

const AWS_HOST = '.appsync-api.';

/** The address for subscriptions: on AWS another host, on any other server the path "/realtime". */
export const getRealtimeUrl = (url: string): string =>
  serviceUrl(
    'ws',
    url.includes(AWS_HOST) ? url.replace(AWS_HOST, '.appsync-realtime-api.') : `${url}/realtime`,
  );
