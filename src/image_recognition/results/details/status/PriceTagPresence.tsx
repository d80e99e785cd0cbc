import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PriceTagPresenceTestIds } from '@/image_recognition/components/testIds';
import { usePriceTagPresence } from '@/image_recognition/results/details/status/usePriceTagPresence';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { Radio } from '@/ui/components/Radio';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

/** Asks whether there is a price tag. The promoter can't deny it while there is a price. */
export function PriceTagPresence({ editable }: { editable: boolean }) {
  const { t } = useTranslation();
  const { field } = useController<ResultFormValues, 'priceTagged'>({ name: 'priceTagged' });
  const { isPriceSet, canEditPrice } = usePriceTagPresence();
  return (
    <View>
      <SubtitleSmallText color={Color.BLACK_900}>
        {t(Resources.RI_PRICE_TAG_PRESENT_FIELD_LABEL)}
      </SubtitleSmallText>
      <VGap medium />
      <Radio
        testID={PriceTagPresenceTestIds.radioButtonYes}
        label={t(Resources.YES)}
        value
        checked={field.value === true}
        disabled={!editable}
        onChange={() => field.onChange(true)}
      />
      <VGap small />
      <Radio
        testID={PriceTagPresenceTestIds.radioButtonNo}
        label={t(Resources.NO)}
        value={false}
        checked={!field.value}
        disabled={!editable || (isPriceSet && canEditPrice)}
        onChange={() => field.onChange(false)}
      />
      <VGap medium />
    </View>
  );
}
