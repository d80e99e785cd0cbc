import { Resources } from '@/i18n/Resources';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.AGREEMENTS_SCREEN,
    component: PlaceholderScreen,
    title: Resources.COMMERCIAL_AGREEMENTS_TITLE,
  },
  { route: NavigationRoutes.AGREEMENTS_DOC_DOWNLOAD_SCREEN, component: PlaceholderScreen },
];

export const AgreementsNavigator = () => <FeatureStack screens={screens} />;
