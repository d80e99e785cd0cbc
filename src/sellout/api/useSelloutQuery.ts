import { useQuery, useQueryClient } from '@tanstack/react-query';
import { getCacheOptions } from '@/sellout/api/getCacheOptions';

interface SelloutQuery<Answer> {
  queryKey: unknown[];
  enabled: boolean;
  /** Never fails. */
  request: () => Promise<Answer>;
  /** What the request answers when it got no answer itself. */
  failure: Answer;
  /** There is nothing to show: the next opening asks again. */
  isMissing: (answer: Answer) => boolean;
}

/** Keeps an answer for an hour, but a lost signal only until the next opening. */
export function useSelloutQuery<Answer>({
  queryKey,
  enabled,
  request,
  failure,
  isMissing,
}: SelloutQuery<Answer>) {
  const queryClient = useQueryClient();
  const { staleTime, ...options } = getCacheOptions({ options: { enabled } });

  return useQuery<Answer>({
    ...options,
    queryKey,
    staleTime: ({ state: { data } }) => (data === undefined || isMissing(data) ? 0 : staleTime),
    queryFn: async () => {
      const answer = await request();
      const known = queryClient.getQueryData<Answer>(queryKey);
      // A failed query keeps its data, and they stay as old as they are.
      if (answer === failure && known !== undefined && !isMissing(known)) {
        throw new Error('The sell-out service did not answer');
      }
      return answer;
    },
  });
}
