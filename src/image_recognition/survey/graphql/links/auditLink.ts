import { ApolloLink } from '@apollo/client';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

export const auditLink = new ApolloLink((operation, forward) => {
  auditLog(LoggerModules.IR_APOLLO_CLIENT)(`Executing operation (${operation.operationName})`);
  return forward(operation);
});
