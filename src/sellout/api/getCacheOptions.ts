interface CacheSettings<Options> {
  retry?: number;
  cacheMinutes?: number;
  /** Further query options; they replace the computed ones of the same name. */
  options?: Options;
}

/** How long an answer of the sell-out services stays fresh, and in memory after its last use. */
export function getCacheOptions<Options extends object>({
  retry = 1,
  cacheMinutes = 60,
  options,
}: CacheSettings<Options>) {
  const time = cacheMinutes * 60 * 1000;
  return { staleTime: time, cacheTime: time, gcTime: time, retry, ...(options as Options) };
}
