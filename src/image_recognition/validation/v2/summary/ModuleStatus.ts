/** Where a module stands, as the summary counts it; in the order of its chips. */
export const ModuleStatus = {
  OK: 'ok',
  WARNING: 'warning',
  ERROR: 'error',
  ANALYZING: 'analyzing',
} as const;

export type ModuleStatus = (typeof ModuleStatus)[keyof typeof ModuleStatus];

export const ModuleAlertSeverity = { ERROR: 'error', WARNING: 'warning' } as const;

export type ModuleAlertSeverity = (typeof ModuleAlertSeverity)[keyof typeof ModuleAlertSeverity];

export interface StatusCount {
  status: ModuleStatus;
  /** Of modules. */
  count: number;
}

/** What is wrong with a module. */
export interface ModuleAlert {
  /** The module's. */
  id: string;
  severity: ModuleAlertSeverity;
  title: string;
  description: string;
  moduleIndex: number;
  /** The first photo's address. */
  thumbnail?: string;
}
