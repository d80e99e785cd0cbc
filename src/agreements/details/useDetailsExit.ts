import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { AgreementDocument } from '@/agreements/api/agreementRecords';
import type { SelectedAgreement } from '@/agreements/list/SelectedAgreement';
import { isIOS } from '@/platform/os';
import { NativeNavigation } from '@/services/host/hostModules';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

/**
 * The ways from an agreement's sheets to a download and to the host's tasks. On an iPhone the sheets
 * close first, one after the other: of two windows that close at once one stays and takes all
 * touches, and while one closes, the system shows no other app and no screen of the host.
 */
export function useDetailsExit(closeDetails: () => void) {
  const navigation = useNavigation();
  const [areDocumentsVisible, setAreDocumentsVisible] = useState(false);
  const [areDetailsClosing, setAreDetailsClosing] = useState(false);
  const leave = useRef<() => void>(undefined);

  // The agreement's details show again when the user comes back from the download.
  useFocusEffect(useCallback(() => setAreDetailsClosing(false), []));

  const leaveWithoutSheets = (act: () => void) => {
    if (isIOS()) leave.current = act;
    else act();
  };

  return {
    areDocumentsVisible,
    areDetailsClosing,
    handleChangeModalDocuments: () => setAreDocumentsVisible(!areDocumentsVisible),
    openDocument: ({ file_name, url }: AgreementDocument) => {
      setAreDocumentsVisible(false);
      leaveWithoutSheets(() =>
        navigation.navigate(NavigationRoutes.AGREEMENTS_DOC_DOWNLOAD_SCREEN, {
          fileName: file_name,
          fileUrl: url,
        }),
      );
    },
    audit: ({ campaign_name }: SelectedAgreement) => {
      leaveWithoutSheets(() => NativeNavigation.navigationToTaskGroup(campaign_name));
      // The module can't notice when the host's screen closes, and so couldn't show the sheet
      // again.
      if (isIOS()) closeDetails();
    },
    onDocumentsGone: () => setAreDetailsClosing(leave.current !== undefined),
    onDetailsGone: () => {
      leave.current?.();
      leave.current = undefined;
    },
  };
}
