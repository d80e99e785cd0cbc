import { useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/services/navigation/RouteParams';

/** What the screen was opened with. Code that several screens share names all their routes. */
export const useRouteParams = <Route extends keyof RouteParams>() =>
  useRoute().params as RouteParams[Route];
