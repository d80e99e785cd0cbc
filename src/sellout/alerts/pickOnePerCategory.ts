import type { AlertTag } from '@/sellout/alerts/AlertTag';

/** Of each category the first alert that is still to be answered, else its first one. */
export function pickOnePerCategory(tags: AlertTag[], pendingIds: ReadonlySet<string>): AlertTag[] {
  const isPending = ({ mirvoId }: AlertTag) => pendingIds.has(String(mirvoId));
  const picked = new Map<string, AlertTag>();
  for (const tag of tags) {
    const kept = picked.get(tag.category);
    if (!kept || (!isPending(kept) && isPending(tag))) picked.set(tag.category, tag);
  }
  return [...picked.values()];
}
