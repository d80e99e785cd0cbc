import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { AgreementDocument } from '@/agreements/api/agreementRecords';
import type { SelectedAgreement } from '@/agreements/list/SelectedAgreement';
import { isIOS } from '@/platform/os';
import { NativeNavigation } from '@/services/host/hostModules';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

/**
 * The ways from an agreement's sheets to a download and to the host's tasks. On an iPhone, the
 * sheets close first, one after the other. If both closed at once, one would stay and take all
 * touches; and while a sheet closes, the system can open neither another app nor a host's screen.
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
      // The module isn't told when the host's screen closes, so it couldn't show the sheet again.
      if (isIOS()) closeDetails();
    },
    onDocumentsGone: () => setAreDetailsClosing(leave.current !== undefined),
    onDetailsGone: () => {
      leave.current?.();
      leave.current = undefined;
    },
  };
}
