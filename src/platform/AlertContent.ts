export interface AlertButton {
  text: string;
  /** Called once the alert has closed. */
  onPress?: () => void;
  /** On iOS, "cancel" also sets the button apart from the others. */
  style?: 'default' | 'cancel' | 'destructive';
}

export interface SystemAlertContent {
  title: string;
  message?: string;
  /** At most three buttons, because Android shows no more; without any there is an "OK". */
  buttons?: AlertButton[];
}

/** Opens the system's own dialog, which closes only by its buttons. */
export type ShowSystemAlert = (alert: SystemAlertContent) => void;
