import { testHost } from '@demo/host/testHost';
import { testNetwork } from '@demo/services/testNetwork';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { getAgreementById, getPointsOfSaleByAgreements } from '@/agreements/api/agreementsApi';
import { usePosByAgreementsApi } from '@/agreements/api/agreementsQueries';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

const LIST = '/tenants/demo/projects/12/api/v1/pointofsalebyagreements';
const azul = {
  pdvId: 7,
  pdvName: 'Mercado Azul',
  agreements: [{ id: 1, campaign_name: 'Summer' }],
};

test('asks the agreements service, by the first label of the client', async () => {
  testNetwork.answer('GET', LIST, { body: [azul] });
  testNetwork.answer('GET', 'agreementwithaubtypes/a%2F1', { body: { details: null } });

  expect(await getPointsOfSaleByAgreements('demo.mirvo.example', 12)).toMatchObject([azul]);
  const request = { clientDomain: 'demo', projectId: 12, agreementId: 'a/1' };
  expect(await getAgreementById(request)).toMatchObject({ details: [], contact_name: '' });
  expect(testNetwork.requests[0].url).toBe(`https://agreements.mirvo.example${LIST}`);
});

test('without client or project nothing is sent', async () => {
  const message = 'clientDomain and projectId are required';
  await expect(getPointsOfSaleByAgreements('', 12)).rejects.toThrow(message);
  await expect(getPointsOfSaleByAgreements('demo', 0)).rejects.toThrow(message);
  expect(testNetwork.requests).toEqual([]);
});

test('a refused first request is no empty answer, a refused refresh leaves the list as it is', async () => {
  const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: 0 } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(usePosByAgreementsApi, { wrapper });
  expect(result.current.response).toBeUndefined();
  testNetwork.answer('GET', LIST, { status: 400 });
  await waitFor(() => expect(result.current.response).toEqual([]));
  expect(result.current.state).toBe(ScreenStates.ERROR);
  testNetwork.answer('GET', LIST, { body: [] });
  await act(() => queryClient.refetchQueries());
  expect(result.current.state).toBe(ScreenStates.EMPTY);

  testNetwork.answer('GET', LIST, { body: [azul] });
  await act(() => queryClient.refetchQueries());
  testNetwork.answer('GET', LIST, { status: 400 });
  await act(() => queryClient.refetchQueries());
  expect(result.current).toMatchObject({ response: [azul], isError: false });
  expect(testHost.calls.some(({ operation }) => operation === 'logoutApp')).toBe(false);
});
