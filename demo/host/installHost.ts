import { changeBrowserPhone, type BrowserPhone } from '@/platform/browserPhone';
import { installMonitoringAgent } from '@/platform/monitoring/Instana';
import { configureSettings } from '@/platform/settings';
import { parseLaunch } from './launch';
import { installPhoneViewport } from './phoneViewport';
import { pointCameraAtShelf } from './pointCameraAtShelf';
import { createStandInHost } from './standInHost';

declare global {
  interface Window {
    /** The stand-in servers' address, written into the page by the server that sends it. */
    mirvoServers: string;
  }
}

const servers = `http://${window.mirvoServers}`;
const { os, languages } = parseLaunch(window.location.search);

/** The stand-in host. It has to be installed before the module's code is loaded. */
export const host = createStandInHost(window.mirvoServers, window.sessionStorage);
globalThis.mirvoHost = host;
installMonitoringAgent(host.getModule('Instana'));

installPhoneViewport(os);
pointCameraAtShelf();
changeBrowserPhone({ os, osVersion: os === 'ios' ? '18.5' : '34' });
speakLanguages(languages);
configureSettings({
  authGatewayUrl: `${servers}/auth/`,
  commercialAgreementsUrl: `${servers}/agreements`,
  selloutUrl: `${servers}/sellout`,
  selloutAnalyticsUrl: `${servers}/sellout-analytics`,
  lastVisitInformationUrl: `${servers}/last-visit`,
  lastVisitExitUrl: `${servers}/last-visit/exit`,
  trainingDocumentUrl: `${servers}/media/training.pdf`,
  tutorialMediaUrl: `${servers}/media`,
  graphqlUrlPattern: `${servers}/graphql`,
  cloudDocumentsUrl: `${servers}/documents`,
  monitoringUrl: `${servers}/monitoring`,
});

export function speakLanguages(languageTags: string[]): void {
  const locales: BrowserPhone['locales'] = languageTags.map((languageTag) => ({
    languageCode: languageTag.split('-')[0],
    languageTag,
  }));
  changeBrowserPhone({ locales, country: languageTags[0].split('-')[1] ?? '' });
}
