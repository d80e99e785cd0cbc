import { ActivityIndicator } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { FeedbackText } from '@/point_of_sale/lastVisit/FeedbackText';
import { WebviewStateEnum } from '@/point_of_sale/lastVisit/WebviewStateEnum';
import { Touchable } from '@/ui/components/Touchable';

interface WebViewStateProps {
  state: WebviewStateEnum;
  onBack: () => void;
}

/** Shows that the page is loading or has failed; draws nothing once the page is loaded. */
export function WebViewState({ state, onBack }: WebViewStateProps) {
  const { t } = useTranslation();
  switch (state) {
    case WebviewStateEnum.LOADING:
      return <ActivityIndicator size="large" color="#4B0082" />;
    case WebviewStateEnum.ERROR:
      return (
        <Touchable accessibilityRole="button" onPress={onBack}>
          <FeedbackText
            title={t(Resources.APPLICATION_UNEXPECTED_ERROR)}
            text={t(Resources.WEBVIEW_ERROR_MESSAGE_GO_BACK)}
          />
        </Touchable>
      );
    default:
      return null;
  }
}
