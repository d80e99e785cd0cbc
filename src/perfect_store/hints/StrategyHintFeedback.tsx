import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { styles } from '@/perfect_store/hints/hints.styles';
import { StrategyHintButton } from '@/perfect_store/hints/StrategyHintButton';

interface StrategyHintFeedbackProps {
  /** The user's answer; absent until there is one. */
  isTipHelpful?: boolean;
  onPressYes: () => void;
  onPressNo: () => void;
}

export function StrategyHintFeedback({
  isTipHelpful,
  onPressYes,
  onPressNo,
}: StrategyHintFeedbackProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.feedback}>
      <Text style={styles.text}>{t(Resources.POS_DETAILS_HINT_HELPED_YOU)}</Text>
      <View style={styles.answers}>
        <StrategyHintButton
          label={t(Resources.YES)}
          selected={isTipHelpful === true}
          onPress={onPressYes}
        />
        <StrategyHintButton
          label={t(Resources.NO)}
          selected={isTipHelpful === false}
          onPress={onPressNo}
        />
      </View>
    </View>
  );
}
