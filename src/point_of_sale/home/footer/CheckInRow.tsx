import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/home/footer/Footer.styles';
import { DefaultButton, PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { useStyles } from '@/ui/theme/useStyles';

interface CheckInRowProps {
  enableCheckIn: boolean;
  enableJustify: boolean;
  showJustify: boolean;
  onPressJustify?: () => void;
  onPressCheckIn?: () => void;
}

export function CheckInRow({
  enableCheckIn,
  enableJustify,
  showJustify,
  onPressJustify,
  onPressCheckIn,
}: CheckInRowProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={styles.row}>
      {showJustify && (
        <View style={styles.column}>
          <DefaultButton
            block
            isOneLine
            size="large"
            textAlign="center"
            style={styles.centered}
            disabled={!enableJustify}
            onPress={onPressJustify}
          >
            {t(Resources.JUSTIFY_ABSENCE)}
          </DefaultButton>
        </View>
      )}
      <View style={styles.column}>
        <PrimaryButton
          block
          isOneLine
          size="large"
          textAlign="center"
          style={styles.centered}
          disabled={!enableCheckIn}
          onPress={onPressCheckIn}
          // The inactive button still reacts: a press explains why the user can't check in.
          onDisabledPress={onPressCheckIn}
        >
          {t(Resources.DO_CHECKIN)}
        </PrimaryButton>
      </View>
    </View>
  );
}
