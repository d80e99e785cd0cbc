import type { NavigationRoute } from '@/services/navigation/NavigationRoutes';

/** Where and with what the host opened the module; every feature's navigator receives it. */
export interface Opening {
  initialRoute?: NavigationRoute;
  initialParams?: object;
  /** The screen inside a feature's stack that opens first. */
  initialStackScreen?: NavigationRoute;
}
