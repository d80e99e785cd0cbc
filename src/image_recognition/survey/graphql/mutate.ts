import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { getClientManager } from '@/image_recognition/survey/graphql/getClientManager';

interface MutateRequest<Data, Variables> {
  document: TypedDocumentNode<Data, Variables>;
  variables: Variables;
}

/** Changes something at the recognition service; every failure reaches the caller as an error. */
export async function mutate<Data, Variables extends OperationVariables>({
  document,
  variables,
}: MutateRequest<Data, Variables>): Promise<{ data?: Data }> {
  const client = await getClientManager();
  const { data } = await client.mutate<Data>({
    mutation: document,
    variables,
    fetchPolicy: 'no-cache',
  });
  return { data };
}
