import type { DashData, ExamplePhoto } from '@/image_recognition/survey/cloud/dashboard/DashData';
import type { CloudFields } from '@/platform/DocumentCloud';

interface DashDocument {
  badImages: number;
  goodImages: number;
  totalPos: number;
  /** By problem. */
  problems?: Record<string, number>;
  examples?: Record<string, ExamplePhoto[]>;
}

export function parseFromFirestoreResponseToDashData(document: CloudFields): DashData {
  const { badImages, goodImages, totalPos, problems, examples } =
    document as unknown as DashDocument;
  return {
    badImages,
    goodImages,
    totalPos,
    problems: Object.entries(problems ?? {}).map(([key, count]) => ({ key, count })),
    examples: Object.entries(examples ?? {}).flatMap(([key, photos]) =>
      photos.map(({ url, date, pos }) => ({ key, example: { url, date, pos } })),
    ),
  };
}
