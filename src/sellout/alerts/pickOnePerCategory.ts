import type { AlertTag } from '@/sellout/alerts/AlertTag';

/** Picks one alert of each category: the first unanswered one, or else the first. */
export function pickOnePerCategory(tags: AlertTag[], pendingIds: ReadonlySet<string>): AlertTag[] {
  const isPending = ({ mirvoId }: AlertTag) => pendingIds.has(String(mirvoId));
  const picked = new Map<string, AlertTag>();
  for (const tag of tags) {
    const kept = picked.get(tag.category);
    if (!kept || (!isPending(kept) && isPending(tag))) picked.set(tag.category, tag);
  }
  return [...picked.values()];
}
