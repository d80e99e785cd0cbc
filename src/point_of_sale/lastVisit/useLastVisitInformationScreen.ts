import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { getOrigin } from '@/platform/network/getOrigin';
import type { PageViewHandle } from '@/platform/network/PageViewProps';
import { createPageScript, PageRequest } from '@/point_of_sale/lastVisit/createPageScript';
import { useAccessToken } from '@/point_of_sale/lastVisit/useAccessToken';
import { useDistinctId } from '@/point_of_sale/lastVisit/useDistinctId';
import { listenExitUrl, UrlHelper } from '@/point_of_sale/lastVisit/webviewSettings';
import { WebviewStateEnum } from '@/point_of_sale/lastVisit/WebviewStateEnum';
import { DRUMA_LAST_VISIT_INFORMATION_URL } from '@/services/flags/flags';
import { Logger } from '@/services/host/hostModules';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { useConfig } from '@/ui/hooks/useConfig';

const HTTP_NOT_FOUND = 404;

export function useLastVisitInformationScreen() {
  const navigation = useNavigation();
  const { posId } = useRouteParams<typeof NavigationRoutes.LAST_VISIT_INFORMATION>();
  const page = useRef<PageViewHandle>(null);
  const shownAddress = useRef('');
  const [state, setState] = useState(WebviewStateEnum.LOADING);
  const { accessToken, readToken, renewToken } = useAccessToken();
  const distinctId = useDistinctId();
  const baseAddress = useConfig(
    DRUMA_LAST_VISIT_INFORMATION_URL,
    DRUMA_LAST_VISIT_INFORMATION_URL.info.defaultValue,
  );
  const address = UrlHelper.loadUrl(baseAddress, posId, distinctId);

  /** Only the last-visit page may get the token, not a page of another origin that it links to. */
  const isOwnPage = (shown: string) => getOrigin(shown) === getOrigin(address);

  const inject = () => {
    if (!isOwnPage(shownAddress.current)) return;
    try {
      page.current?.inject(createPageScript(address, accessToken));
    } catch (error) {
      Logger.audit(
        `Erro ao injetar o script da página ao final do carregamento: ${error}`,
        'Last Visit Information Screen',
      );
    }
  };

  useEffect(() => {
    if (accessToken) inject();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the page gets each new token once
  }, [accessToken]);

  const leave = () => goBackOrLeave(navigation);
  // Progress events still come in after a failure; the error has to stay on show.
  const change = (next: WebviewStateEnum) =>
    setState((known) => (known === WebviewStateEnum.ERROR ? known : next));

  return {
    page,
    address,
    state,
    leave,
    onProgress: (progress: number) =>
      change(progress < 1 ? WebviewStateEnum.LOADING : WebviewStateEnum.LOADED),
    onLoadEnd: (loadedAddress: string) => {
      shownAddress.current = loadedAddress;
      inject();
      listenExitUrl(loadedAddress, leave);
    },
    onMessage: (text: string, sender: string) => {
      if (!isOwnPage(sender)) return;
      if (text === PageRequest.GET_ACCESS_TOKEN) readToken();
      else if (text === PageRequest.RENEW_ACCESS_TOKEN) renewToken();
      else {
        Logger.audit(`Unknown Action: ${text}`, 'Last Visit Information Screen @ onMessage()');
      }
    },
    onError: (description: string) => {
      Logger.logErrorMessage('WebView error: ', description);
      change(WebviewStateEnum.ERROR);
    },
    onHttpError: (status: number, description: string) => {
      Logger.logErrorMessage('WebView received error status code: ', `${status} - ${description}`);
      if (status === HTTP_NOT_FOUND) change(WebviewStateEnum.ERROR);
    },
  };
}
