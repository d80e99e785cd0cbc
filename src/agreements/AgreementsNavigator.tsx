import { AgreementsDocDownloadScreen } from '@/agreements/documents/AgreementsDocDownloadScreen';
import type { DocumentSource } from '@/agreements/documents/fetchDocument';
import { AgreementsScreen } from '@/agreements/list/AgreementsScreen';
import { Resources } from '@/i18n/Resources';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.AGREEMENTS_SCREEN]: undefined;
    [NavigationRoutes.AGREEMENTS_DOC_DOWNLOAD_SCREEN]: DocumentSource | undefined;
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.AGREEMENTS_SCREEN,
    getComponent: () => AgreementsScreen,
    title: Resources.COMMERCIAL_AGREEMENTS_TITLE,
  },
  {
    route: NavigationRoutes.AGREEMENTS_DOC_DOWNLOAD_SCREEN,
    getComponent: () => AgreementsDocDownloadScreen,
    options: { headerShown: false },
  },
];

export const AgreementsNavigator = () => <FeatureStack screens={screens} />;
