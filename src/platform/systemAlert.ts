import type { ShowSystemAlert } from '@/platform/AlertContent';
import { changeBrowserPhone } from '@/platform/browserPhone';

/** Hands the dialog to the phone that the browser plays, which draws it. */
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
