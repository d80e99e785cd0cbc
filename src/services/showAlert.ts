import type { ShowSystemAlert } from '@/platform/AlertContent';
import { showSystemAlert } from '@/platform/systemAlert';
import { coverTouches } from '@/services/coverTouches';

/** The system's own dialog, after whose closing a second tap hits nothing below it. */
export const showAlert: ShowSystemAlert = ({ buttons = [{ text: 'OK' }], ...alert }) =>
  showSystemAlert({
    ...alert,
    buttons: buttons.map((button) => ({
      ...button,
      onPress: () => {
        coverTouches();
        button.onPress?.();
      },
    })),
  });
