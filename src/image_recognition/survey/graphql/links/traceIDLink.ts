import { ApolloLink } from '@apollo/client';
import { getIRTraceID } from '@/image_recognition/state/audit/getIRTraceID';

/** Lets the service's log be read beside the app's. */
export const traceIDLink = new ApolloLink((operation, forward) => {
  const traceID = getIRTraceID() ?? '';
  operation.setContext(({ headers }) => ({ headers: { ...headers, traceID } }));
  return forward(operation);
});
