export const NumberSeparator = {
  COMMA: ',',
  DOT: '.',
  SPACE: ' ',
} as const;

export type NumberSeparator = (typeof NumberSeparator)[keyof typeof NumberSeparator];
