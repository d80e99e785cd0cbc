import { useQuery, useQueryClient } from '@tanstack/react-query';
import { getCacheOptions } from '@/sellout/api/getCacheOptions';

interface SelloutQuery<Answer> {
  queryKey: unknown[];
  enabled: boolean;
  /** Asks the service; answers `failure` instead of throwing. */
  request: () => Promise<Answer>;
  /** The answer that stands for a failed request. */
  failure: Answer;
  /** Whether an answer has nothing to show: the next opening then asks again. */
  isMissing: (answer: Answer) => boolean;
}

/** Keeps an answer for an hour, but asks again at the next opening after a failed request. */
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
    // Otherwise the cache would keep `failure` when an equal, empty answer follows.
    structuralSharing: false,
    staleTime: ({ state: { data } }) => (data === undefined || isMissing(data) ? 0 : staleTime),
    queryFn: async () => {
      const answer = await request();
      const known = queryClient.getQueryData<Answer>(queryKey);
      // After an error the query keeps its earlier answer, and that answer's age.
      if (answer === failure && known !== undefined && !isMissing(known)) {
        throw new Error('The sell-out service did not answer');
      }
      return answer;
    },
  });
}
