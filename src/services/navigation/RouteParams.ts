import type { NavigatorScreenParams } from '@react-navigation/native';

/**
 * What each screen is opened with, by its route's name. Empty here: every navigator's file adds its
 * own screens, so that no feature needs to know another's code to open its screen.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

/** Opens one of these screens inside their navigator. */
export type ScreenWithin<Routes extends keyof RouteParams> = NavigatorScreenParams<
  Pick<RouteParams, Routes>
>;

declare global {
  // The navigation library reads its global list here.
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}
