import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { auditSurveySyncErrorMessage } from '@/image_recognition/state/audit/logAudit';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { getClientManager } from '@/image_recognition/survey/graphql/getClientManager';
import { noteIfOutage } from '@/image_recognition/survey/graphql/noteIfOutage';
import { getErrorMessage } from '@/services/getErrorMessage';

interface QueryRequest<Data, Variables> {
  document: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  /** The survey's tenant; nothing is asked when another tenant is logged in. */
  tenant?: string;
}

interface QueryAnswer<Data> {
  /** Empty after a failure. */
  data: Partial<Data>;
  errorMessage?: string;
}

/**
 * Asks the recognition service. Never throws: after a failure the answer holds the error's message.
 */
export async function query<Data, Variables extends OperationVariables>({
  document,
  variables,
  tenant,
}: QueryRequest<Data, Variables>): Promise<QueryAnswer<Data>> {
  try {
    const client = await getClientManager(tenant);
    const { data } = await client.query<Data>({
      query: document,
      variables,
      fetchPolicy: 'no-cache',
    });
    return { data: data ?? {} };
  } catch (error) {
    noteIfOutage(error);
    auditSurveySyncErrorMessage(`Error while sending Graphql Query: ${stringifyForLog(error)}`);
    return { data: {}, errorMessage: getErrorMessage(error) };
  }
}
