/** Where image-recognition work runs: on the promoter's screens or in the surveys sync. */
export const SessionContext = {
  FOREGROUND: 'foreground',
  BACKGROUND: 'background',
} as const;

export type SessionContext = (typeof SessionContext)[keyof typeof SessionContext];

/** Why a surveys sync starts. */
export const StartSyncOrigin = {
  RECONNECTION: 'reconnection',
  IOS_TIMELINE_REFRESH: 'ios-timeline-refresh',
  MESSAGING_FORCE_SYNC: 'messaging-force-sync',
  FINISH_SURVEY: 'finish-survey',
  BACKGROUND_TASK: 'background-task',
} as const;

export type StartSyncOrigin = (typeof StartSyncOrigin)[keyof typeof StartSyncOrigin];

/** The two kinds of custom information that a survey can carry. */
export const HEADER_CUSTOM_INFO = 'headerCustomInfo';
export const GROUP_CUSTOM_INFO = 'groupCustomInfo';

/** Only for times in UTC: the "Z" at the end is a plain letter and converts nothing. */
export const DATE_FORMAT = "yyyy-MM-dd'T'HH:mm:ss.SSS'Z'";
