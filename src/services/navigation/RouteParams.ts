import type { NavigatorScreenParams } from '@react-navigation/native';

/**
 * The parameters of each screen by its route's name. Empty here: each navigator's file adds its own
 * screens, so that a feature can open another's screen without importing its code.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

/** The parameters of a navigator of which one of these screens is to open. */
export type ScreenWithin<Routes extends keyof RouteParams> = NavigatorScreenParams<
  Pick<RouteParams, Routes>
>;

declare global {
  // The navigation library takes the types of all routes from here.
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}
