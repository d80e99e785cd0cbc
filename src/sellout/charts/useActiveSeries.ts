import { useState } from 'react';

/** Highlights one series at most; choosing the same series again ends that. */
export function useActiveSeries() {
  const [activeSeriesKey, setActiveSeriesKey] = useState<string>();
  return {
    activeSeriesKey,
    toggleSeries: (key: string) =>
      setActiveSeriesKey((active) => (active === key ? undefined : key)),
    isSeriesActive: (key: string) => key === activeSeriesKey,
  };
}
