import { useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';
import { PresenceListFormField } from '@/image_recognition/results/sheets/presence/PresenceListFormField';
import { useCommonPresence } from '@/image_recognition/results/sheets/presence/useCommonPresence';
import { ResultBottomSheetView } from '@/image_recognition/results/sheets/ResultBottomSheetView';
import { ResultSheet } from '@/image_recognition/results/sheets/ResultSheet';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';

interface PresenceBottomSheetProps {
  ref?: Ref<SheetControl>;
  onClose: () => void;
  /** Answers whether the presence was stored; if not, the sheet keeps the choice. */
  onSubmit: (value: string) => Promise<boolean>;
}

export function PresenceBottomSheet({ ref, onClose, onSubmit }: PresenceBottomSheetProps) {
  const { t } = useTranslation();
  const { presenceFields } = useSignal(resultScreenConfig);
  const commonValue = useCommonPresence();
  const [pending, setPending] = useState('');
  const [isSaving, setIsSaving] = useState(false);

  const close = () => {
    if (isSaving) return;
    setPending('');
    onClose();
  };
  const save = async () => {
    setIsSaving(true);
    if (await onSubmit(pending)) setPending('');
    setIsSaving(false);
  };

  return (
    <ResultSheet ref={ref} onPressBackdrop={close}>
      <ResultBottomSheetView
        title={t(Resources.RI_RESULT_SCREEN_MASS_EDIT_PRESENCE_TITLE)}
        submitText={t(Resources.SAVE)}
        closeText={t(Resources.CANCEL)}
        isOrderInverted
        isSubmitDisabled={isSaving || !pending || pending === commonValue}
        onSubmit={save}
        onClose={close}
      >
        <PresenceListFormField
          value={pending || commonValue}
          onChange={setPending}
          configuredOptions={presenceFields}
        />
      </ResultBottomSheetView>
    </ResultSheet>
  );
}
