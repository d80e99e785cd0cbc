import { dashDataRecord, type DashData } from '@/image_recognition/survey/cloud/dashboard/DashData';
import type { CloudFields } from '@/platform/cloud/DocumentCloud';

/** Makes lists of the problems and the example photos, which the cloud keeps by problem. */
export const parseFromFirestoreResponseToDashData = ({
  problems,
  examples,
  ...figures
}: CloudFields): DashData =>
  dashDataRecord.parse({
    ...figures,
    problems: Object.entries(problems ?? {}).map(([key, count]) => ({ key, count })),
    examples: Object.entries(examples ?? {}).flatMap(([key, photos]) =>
      [photos].flat().map((example) => ({ key, example })),
    ),
  });
