import { z } from 'zod';

/** Services write null for unknown values; here such a field is undefined. */
export const optional = <Field extends z.ZodType>(field: Field) =>
  field.nullish().transform((value) => value ?? undefined);

/** An entry without one can't be read: nothing could ask for it or tell it from others. */
export const id = z.union([z.number(), z.string()]);

/** Some answers write a text of digits, such as a phone number, as a number. */
export const text = z
  .union([z.string(), z.number()])
  .nullish()
  .transform((value) => String(value ?? ''));

export const flag = z
  .boolean()
  .nullish()
  .transform((value) => value ?? false);

const numericText = z
  .string()
  .transform((value) => (value.trim() ? Number(value) : undefined))
  .pipe(z.number().optional());

/** A number to count with. Some answers write it as text; a blank text counts as absent. */
export const number = z.union([z.number(), numericText]);

export const amount = number.nullish().transform((value) => value ?? 0);

/** A number that is shown just as the service writes it, also as text. */
export const figure = z
  .union([z.number(), z.string()])
  .nullish()
  .transform((value) => value ?? 0);
