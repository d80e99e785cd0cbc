import { useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/services/navigation/RouteParams';

/** The screen's parameters. Code that several screens share names all their routes. */
export const useRouteParams = <Route extends keyof RouteParams>() =>
  useRoute().params as RouteParams[Route];
