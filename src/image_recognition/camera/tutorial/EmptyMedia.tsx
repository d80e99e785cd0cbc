import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { VGap } from '@/ui/components/VGap';
import { NoMediaIcon } from '@/ui/icons/ImageRecognitionIconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

/** Stands in for a picture that could not be loaded. */
export function EmptyMedia() {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <NoMediaIcon width={32} height={32} color={Color.BLACK_500} />
      <VGap small />
      <SubtitleSmallText align="center" color={Color.BLACK_800}>
        {t(Resources.TUTORIAL_MODAL_MEDIA_ERROR_TITLE)}
      </SubtitleSmallText>
      <BodyText align="center" color={Color.BLACK_600}>
        {t(Resources.TUTORIAL_MODAL_MEDIA_ERROR_SUBTITLE)}
      </BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.LARGE,
    borderRadius: 16,
    backgroundColor: Color.WHITE_SOFT,
  },
});
