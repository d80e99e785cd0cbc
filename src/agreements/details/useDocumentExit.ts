import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { AgreementDocument } from '@/agreements/api/agreementRecords';
import { isIOS } from '@/platform/os';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

/**
 * The way from the documents' sheet to the download. On an iPhone the sheets close first, one after
 * the other: of two windows that close at once one stays and takes all touches, and while one
 * closes, the system shows no other app.
 */
export function useDocumentExit() {
  const navigation = useNavigation();
  const [areDocumentsVisible, setAreDocumentsVisible] = useState(false);
  const [chosen, setChosen] = useState<AgreementDocument>();
  const [areDetailsClosing, setAreDetailsClosing] = useState(false);

  useFocusEffect(
    useCallback(() => {
      setChosen(undefined);
      setAreDetailsClosing(false);
    }, []),
  );

  const download = ({ file_name, url }: AgreementDocument) =>
    navigation.navigate(NavigationRoutes.AGREEMENTS_DOC_DOWNLOAD_SCREEN, {
      fileName: file_name,
      fileUrl: url,
    });

  return {
    areDocumentsVisible,
    areDetailsClosing,
    handleChangeModalDocuments: () => setAreDocumentsVisible(!areDocumentsVisible),
    openDocument: (document: AgreementDocument) => {
      setAreDocumentsVisible(false);
      if (isIOS()) setChosen(document);
      else download(document);
    },
    onDocumentsGone: () => setAreDetailsClosing(chosen !== undefined),
    onDetailsGone: () => chosen && download(chosen),
  };
}
