import type { ShowSystemAlert } from '@/platform/AlertContent';
import { changeBrowserPhone } from '@/platform/browserPhone';

/** The phone that the browser plays shows it; whoever holds that phone presses the buttons. */
export const showSystemAlert: ShowSystemAlert = ({ title, message, buttons }) =>
  changeBrowserPhone({
    alert: {
      title,
      message,
      buttons: (buttons ?? [{ text: 'OK' }]).map(({ text, style, onPress }) => ({
        text,
        style,
        onPress: () => {
          changeBrowserPhone({ alert: undefined });
          onPress?.();
        },
      })),
    },
  });
