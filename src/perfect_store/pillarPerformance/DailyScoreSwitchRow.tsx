import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/pillarPerformance/pillarPerformance.styles';
import { DateButton } from '@/ui/components/DateButton';
import { Switch } from '@/ui/components/Switch';
import { useStyles } from '@/ui/theme/useStyles';
import { BodySmallText } from '@/ui/typography/TypographyIndex';

interface DailyScoreSwitchRowProps {
  isOn: boolean;
  displayDate?: string;
  onChange: (isOn: boolean) => void;
  onDatePress: () => void;
}

export function DailyScoreSwitchRow({
  isOn,
  displayDate,
  onChange,
  onDatePress,
}: DailyScoreSwitchRowProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const label = t(Resources.PERFECT_STORE_PILLAR_PERFORMANCE_VIEW_DAILY_SCORES);
  return (
    <View style={styles.dailyScore}>
      <View style={styles.dailyScoreSwitch}>
        <Switch value={isOn} accessibilityLabel={label} onValueChange={onChange} />
        <View style={styles.dailyScoreLabel}>
          <BodySmallText>{label}</BodySmallText>
        </View>
      </View>
      {isOn && displayDate && <DateButton date={displayDate} onDatePress={onDatePress} />}
    </View>
  );
}
