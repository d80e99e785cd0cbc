import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { resultScreenFilters } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

export function EmptyCardList({ visible }: { visible: boolean }) {
  const { t } = useTranslation();
  const { nameFilter, presetFilter } = useSignal(resultScreenFilters);
  if (!visible) return null;

  return (
    <View>
      <VGap massive />
      <Headline6Text align="center" color={Color.BLACK_800}>
        {t(Resources.RI_PRODUCT_LIST_NO_RESULTS)}
      </Headline6Text>
      {(nameFilter || presetFilter.length > 0) && (
        <>
          <VGap small />
          <BodyText align="center" color={Color.BLACK_600}>
            {t(Resources.RI_PRODUCT_LIST_NO_RESULTS_TEXT)}
          </BodyText>
        </>
      )}
      <VGap medium />
    </View>
  );
}
