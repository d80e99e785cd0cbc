export const ZIndex = {
  BASE: 0,
  OVERLAY: 800,
  BACKDROP: 810,
  DIALOG: 820,
  MODAL: 900,
  SYSTEM: 1000,
} as const;
