import { useState } from 'react';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';

/** The active tab's key. A new `initialKey` or another first tab replaces the user's choice. */
export function useActiveTab(entries: readonly TabEntry[], initialKey?: string) {
  const firstKey = entries.at(0)?.key;
  const startingKey = initialKey ?? firstKey;
  const [activeTab, setActiveTab] = useState(startingKey);
  const [adopted, setAdopted] = useState({ initialKey, firstKey });
  if (adopted.initialKey !== initialKey || adopted.firstKey !== firstKey) {
    setAdopted({ initialKey, firstKey });
    setActiveTab(startingKey);
  }
  return { activeTab, setActiveTab };
}
