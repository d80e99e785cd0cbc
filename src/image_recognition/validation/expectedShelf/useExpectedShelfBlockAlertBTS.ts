import { useEffect } from 'react';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { irParams, userParams } from '@/image_recognition/state/signals/sessionSignals';

const UNKNOWN = 'N/A';

/** Tracks each time that a promoter can't send because of the number of modules. */
export function useExpectedShelfBlockAlertBTS(): void {
  useEffect(() => {
    const { pointOfSaleId, form_name, formId } = irParams.get() ?? {};
    trackIREvent({
      eventName: MixPanelEvents.MODULE_BLOCK_ALERT,
      properties: {
        quantity: userParams.get()?.expectedShelfBlockLevel,
        posId: pointOfSaleId || UNKNOWN,
        formName: form_name || UNKNOWN,
        formId: formId || UNKNOWN,
      },
    });
  }, []);
}
