import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Agreement, AgreementDocument, ServiceId } from '@/agreements/api/agreementRecords';
import { useAgreementsDocumentById } from '@/agreements/api/agreementsQueries';
import { containsText } from '@/agreements/components/containsText';
import { SearchSheet } from '@/agreements/components/SearchSheet';
import { AgreementDocumentRow } from '@/agreements/documents/AgreementDocumentRow';
import { Resources } from '@/i18n/Resources';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { getScreenState } from '@/ui/screenStates/getScreenState';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

interface AgreementDocumentsSheetProps {
  selectedAgreement: Agreement;
  isVisible: boolean;
  onClose: () => void;
  onDismiss: () => void;
  disableOverLay: boolean;
  onOpen: (document: AgreementDocument) => void;
}

export function AgreementDocumentsSheet({
  selectedAgreement,
  onOpen,
  ...sheet
}: AgreementDocumentsSheetProps) {
  const { t } = useTranslation();
  const [filterText, setFilterText] = useState('');
  // Loads the documents ahead, while the user still reads the agreement.
  useAgreementsDocumentById(selectedAgreement.id);

  return (
    <SearchSheet
      {...sheet}
      title={t(Resources.COMMERCIAL_AGREEMENTS_EXTRA_POINT_TITLE_DOCUMENTS)}
      placeholder={t(Resources.COMMERCIAL_AGREEMENTS_EXTRA_POINT_SEARCH_DOCUMENTS_PLACEHOLDER)}
      filterText={filterText}
      setFilterText={setFilterText}
    >
      <Documents agreementId={selectedAgreement.id} filterText={filterText} onOpen={onOpen} />
    </SearchSheet>
  );
}

interface DocumentsProps {
  agreementId: ServiceId;
  filterText: string;
  onOpen: (document: AgreementDocument) => void;
}

/** Mounted anew whenever the sheet opens, so that a failed request is repeated. */
function Documents({ agreementId, filterText, onOpen }: DocumentsProps) {
  const { state, data } = getScreenState(useAgreementsDocumentById(agreementId));
  if (state === ScreenStates.LOADING) return <LoadingState showFullPage={false} />;
  if (state === ScreenStates.ERROR) return <ErrorState />;
  return data
    ?.filter(({ file_name }) => containsText(file_name, filterText))
    .map((document) => (
      <AgreementDocumentRow
        key={`item-product-${document.id}`}
        document={document}
        onPress={() => onOpen(document)}
      />
    ));
}
