import type { AlertTagsMap } from '@/sellout/alerts/AlertTag';
import type { MixProduct } from '@/sellout/api/selloutRecords';

export const hasAlert = ({ mirvoId }: MixProduct, alertTagsMap: AlertTagsMap): boolean =>
  alertTagsMap.has(String(mirvoId));
