import { useState } from 'react';

/** At most one series stands out. */
export function useActiveSeries() {
  const [activeSeriesKey, setActiveSeriesKey] = useState<string>();
  return {
    activeSeriesKey,
    toggleSeries: (key: string) =>
      setActiveSeriesKey((active) => (active === key ? undefined : key)),
    isSeriesActive: (key: string) => key === activeSeriesKey,
  };
}
