import type { ShowSystemAlert } from '@/platform/AlertContent';
import { showSystemAlert } from '@/platform/systemAlert';
import { coverTouches } from '@/services/coverTouches';

/** Shows the system's dialog. After it closes, a quick second tap hits nothing below it. */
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
