/** Why a surveys sync starts. */
export const StartSyncOrigin = {
  RECONNECTION: 'reconnection',
  IOS_TIMELINE_REFRESH: 'ios-timeline-refresh',
  MESSAGING_FORCE_SYNC: 'messaging-force-sync',
  FINISH_SURVEY: 'finish-survey',
  BACKGROUND_TASK: 'background-task',
} as const;

export type StartSyncOrigin = (typeof StartSyncOrigin)[keyof typeof StartSyncOrigin];
