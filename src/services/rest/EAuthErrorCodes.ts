export enum EAuthErrorCodes {
  INVALID_REFRESH_TOKEN = 'invalid_refresh_token',
}
