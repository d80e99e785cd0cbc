export interface AlertButton {
  text: string;
  /** Runs after the alert has closed. */
  onPress?: () => void;
  /** "cancel" is also what iOS draws apart from the others. */
  style?: 'default' | 'cancel' | 'destructive';
}

export interface SystemAlertContent {
  title: string;
  message?: string;
  /** At most three, which is all that Android shows; one "OK" when absent. */
  buttons?: AlertButton[];
}

/** The system's own dialog. Only its buttons close it. */
export type ShowSystemAlert = (alert: SystemAlertContent) => void;
