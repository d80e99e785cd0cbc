import { z } from 'zod';
import { auditUnreadable } from '@/services/rest/auditUnreadable';

/**
 * A list without the entries that can't be read: one odd entry must not cost the whole list. An
 * absent list is empty. A list in which no entry can be read is a failure.
 */
export const listOf = <Item extends z.ZodType>(item: Item) =>
  z
    .array(z.unknown())
    .nullish()
    .transform((entries, context): z.output<Item>[] => {
      const results = (entries ?? []).map((entry) => item.safeParse(entry));
      const readable = results.flatMap(({ success, data }) => (success ? [data] : []));
      results.forEach(({ error }) => error && noteLeftOut(error));
      if (results.length > 0 && readable.length === 0) {
        context.addIssue('none of the entries can be read');
      }
      return readable;
    });

let leftOut: z.ZodError[] = [];

/** A thousand products can have the same fault, so the log gets one line for all of them. */
function noteLeftOut(error: z.ZodError): void {
  if (leftOut.push(error) > 1) return;
  void Promise.resolve().then(() => {
    auditUnreadable(`${leftOut.length} entries of a list`, leftOut[0]);
    leftOut = [];
  });
}
