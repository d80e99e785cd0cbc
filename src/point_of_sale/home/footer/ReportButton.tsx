import { type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { FittingText } from '@/platform/FittingText';
import { isIOS } from '@/platform/os';
import { Styles } from '@/point_of_sale/home/footer/Footer.styles';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';

interface ReportButtonProps {
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function ReportButton({ disabled = false, style, onPress }: ReportButtonProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <Touchable
      debounceMs={1000}
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.visitButton, styles.report, style]}
    >
      <FittingText style={styles.label}>
        {t(isIOS() ? Resources.POS_DETAILS_BUTTON_REPORT_IOS : Resources.POS_DETAILS_BUTTON_REPORT)}
      </FittingText>
    </Touchable>
  );
}
