import type { SizeField } from '@/image_recognition/results/details/values/ResultFormValues';

/** The recognised values of the size fields, and whether the promoter may see and correct them. */
export type SizeFields = Record<
  SizeField,
  { value?: boolean | number | null; visible: boolean; editable: boolean }
>;
