export const BannerType = {
  SUCCESS: 0,
  NO_CONNECTION: 1,
  SLOW_CONNECTION: 2,
  NO_SERVER_RESPONSE: 3,
} as const;

export type BannerType = (typeof BannerType)[keyof typeof BannerType];

/** The banner that fits the state of the connection. */
export const getConnectionStatusUseCase = ({
  isConnected,
}: {
  isConnected: boolean;
}): BannerType => (isConnected ? BannerType.SUCCESS : BannerType.NO_CONNECTION);
