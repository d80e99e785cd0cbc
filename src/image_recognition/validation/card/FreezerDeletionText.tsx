import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { BodyLargeText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

/** Warns that deleting one photo of a chest freezer deletes its other photos, too. */
export function FreezerDeletionText({ photos }: { photos: number }) {
  const { t } = useTranslation();
  return (
    <View>
      <BodyLargeText align="center" color={Color.BLACK_800}>
        {t(Resources.RI_MESSAGE_DELETE_ALL_PHOTOS_FROM_MODULE, { count: photos })}
      </BodyLargeText>
      <VGap small />
      <SubtitleSmallText align="center" color={Color.BLACK_800}>
        {t(Resources.RI_MESSAGE_DELETE_ALL_CONFIRMATION)}
      </SubtitleSmallText>
      <VGap large />
    </View>
  );
}
