import { Text } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/home/footer/Footer.styles';
import { DefaultButton } from '@/ui/components/buttons/ButtonVariants';
import { useStyles } from '@/ui/theme/useStyles';

interface CheckoutButtonProps {
  disabled?: boolean;
  onPress?: () => void;
}

export function CheckoutButton({ disabled = false, onPress }: CheckoutButtonProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <DefaultButton
      testID="checkout-button"
      block
      size="small"
      disabled={disabled}
      onPress={onPress}
    >
      <Text style={styles.checkout}>{t(Resources.CHECKOUT)}</Text>
    </DefaultButton>
  );
}
