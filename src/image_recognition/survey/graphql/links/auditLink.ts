import { ApolloLink } from '@apollo/client';
import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

export const auditLink = new ApolloLink((operation, forward) => {
  audit({
    modules: LoggerModules.IR_APOLLO_CLIENT,
    message: `Executing operation (${operation.operationName})`,
  });
  return forward(operation);
});
