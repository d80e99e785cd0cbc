import { ApolloLink } from '@apollo/client';
import { getIRTraceID } from '@/image_recognition/state/audit/getIRTraceID';

/** Sends the trace id, by which the service's log can be compared with the app's. */
export const traceIDLink = new ApolloLink((operation, forward) => {
  const traceID = getIRTraceID() ?? '';
  operation.setContext(({ headers }) => ({ headers: { ...headers, traceID } }));
  return forward(operation);
});
