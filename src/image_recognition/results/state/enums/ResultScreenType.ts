export const ResultScreenType = {
  EDITION: 'EDITION',
  VISUALIZATION: 'VISUALIZATION',
} as const;

export type ResultScreenType = (typeof ResultScreenType)[keyof typeof ResultScreenType];
