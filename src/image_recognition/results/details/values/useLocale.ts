import type { LanguageConfiguration } from '@/image_recognition/state/language/getLanguageConfigurations';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';

/** The formats in which the result screens show money and numbers. */
export const useLocale = (): LanguageConfiguration => useSignal(resultScreenConfig).language;
