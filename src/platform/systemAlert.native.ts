import { Alert } from 'react-native';
import type { ShowSystemAlert } from '@/platform/AlertContent';

export const showSystemAlert: ShowSystemAlert = ({ title, message, buttons }) =>
  Alert.alert(title, message, buttons, { cancelable: false });
