import { Resources } from '@/i18n/Resources';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.AGREEMENTS_SCREEN]: object | undefined;
    [NavigationRoutes.AGREEMENTS_DOC_DOWNLOAD_SCREEN]: object | undefined;
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.AGREEMENTS_SCREEN,
    getComponent: () => PlaceholderScreen,
    title: Resources.COMMERCIAL_AGREEMENTS_TITLE,
  },
  { route: NavigationRoutes.AGREEMENTS_DOC_DOWNLOAD_SCREEN, getComponent: () => PlaceholderScreen },
];

export const AgreementsNavigator = () => <FeatureStack screens={screens} />;
