import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { DefaultButton } from '@/ui/components/buttons/ButtonVariants';
import { Spacing } from '@/ui/theme/Spacing';

export function PerfectStoresButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={{ marginVertical: Spacing.MEDIUM }}>
      <DefaultButton block size="large" testID="perfect-stores-button" onPress={onPress}>
        {t(Resources.STORE_HUB_GO_TO_PERFECT_STORES)}
      </DefaultButton>
    </View>
  );
}
