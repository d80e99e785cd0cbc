import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { noteIfOutage } from '@/image_recognition/survey/graphql/noteIfOutage';
import { getClientManager } from '@/image_recognition/survey/graphql/getClientManager';

interface MutateRequest<Data, Variables> {
  document: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  /** The survey's tenant; nothing is sent when another tenant is logged in. */
  tenant?: string;
}

/** Sends a change to the recognition service; every failure is thrown. */
export async function mutate<Data, Variables extends OperationVariables>({
  document,
  variables,
  tenant,
}: MutateRequest<Data, Variables>): Promise<{ data?: Data }> {
  try {
    const client = await getClientManager(tenant);
    const { data } = await client.mutate<Data>({
      mutation: document,
      variables,
      fetchPolicy: 'no-cache',
    });
    return { data };
  } catch (error) {
    noteIfOutage(error);
    throw error;
  }
}
