import { useState } from 'react';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';

/** The active key; a new starting key replaces what the user has pressed. */
export function useActiveTab(entries: readonly TabEntry[], initialKey?: string) {
  const startingKey = initialKey ?? entries.at(0)?.key;
  const [activeTab, setActiveTab] = useState(startingKey);
  const [adoptedKey, setAdoptedKey] = useState(startingKey);
  if (startingKey !== adoptedKey) {
    setAdoptedKey(startingKey);
    setActiveTab(startingKey);
  }
  return { activeTab, setActiveTab };
}
