import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';

/**
 * Unique keys for the list: one strategy of an employee can have several scores, so they are
 * numbered.
 */
export function getStrategyKeys(strategies: StrategyListItem[]): string[] {
  const counts = new Map<string, number>();
  return strategies.map(({ employeeId, id }) => {
    const key = `${employeeId}-${id}`;
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return `${key}-${count}`;
  });
}
