import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Spacing } from '@/ui/theme/Spacing';

interface FooterProps {
  onPress: () => void;
}

export function Footer({ onPress }: FooterProps) {
  const { t } = useTranslation();
  return (
    <View testID="store-hub-filter-footer" style={{ paddingVertical: Spacing.MEDIUM }}>
      <PrimaryButton block size="large" onPress={onPress}>
        {t(Resources.POS_LIST_SEE_RESULTS)}
      </PrimaryButton>
    </View>
  );
}
