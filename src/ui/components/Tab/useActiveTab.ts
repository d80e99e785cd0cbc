import { useState } from 'react';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';

/** The active key; a new initial key or another first tab drops what the user has pressed. */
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
