import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/pillarPerformance/pillarPerformance.styles';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';
import { Restore } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

/** How many screens lie above the strategy's details: this one and the score history. */
const SCREENS_ABOVE_DETAILS = 2;

export function OldScoreBanner() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const navigation = useStackNavigation();
  const [isPressed, setIsPressed] = useState(false);
  return (
    <View style={styles.oldScore}>
      <Restore width={24} height={24} color={Color.YELLOW_900} />
      <Text testID="text-old-score" style={styles.oldScoreText}>
        {`${t(Resources.PERFECT_STORE_PILLAR_PERFORMANCE_OLD_SCORES)} `}
        <Text
          testID="text-return-recent-day"
          accessibilityRole="link"
          suppressHighlighting
          style={[styles.recentDay, isPressed && styles.recentDayPressed]}
          onPressIn={() => setIsPressed(true)}
          onPressOut={() => setIsPressed(false)}
          onPress={() => navigation.pop(SCREENS_ABOVE_DETAILS)}
        >
          {t(Resources.PERFECT_STORE_PILLAR_PERFORMANCE_RETURN_RECENT_DAY)}
        </Text>
        .
      </Text>
    </View>
  );
}
