import type { SizeField } from '@/image_recognition/results/details/values/ResultFormValues';

/** What was recognised, and what the promoter may see and correct of it. */
export type SizeFields = Record<
  SizeField,
  { value?: boolean | number | null; visible: boolean; editable: boolean }
>;
