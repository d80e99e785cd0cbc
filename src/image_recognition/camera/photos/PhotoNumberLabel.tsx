import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PhotoNumber } from '@/image_recognition/camera/photos/PhotoNumber';
import { PhotoPreviewerTestIds } from '@/image_recognition/components/testIds';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding } from '@/ui/theme/StylesFactory';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

interface PhotoNumberLabelProps {
  number: PhotoNumber;
}

export function PhotoNumberLabel({ number }: PhotoNumberLabelProps) {
  const { t } = useTranslation();
  return (
    <View
      testID={PhotoPreviewerTestIds.photoNumberLabelContainer(number)}
      style={[styles.label, number === PhotoNumber.FIRST ? styles.first : styles.later]}
    >
      <BodySmallInvertText color={Color.BLACK}>
        {`${t(Resources.RI_PHOTO)} ${number}`}
      </BodySmallInvertText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    ...padding(Spacing.MINIMAL, Spacing.EXTRA_SMALL),
    position: 'absolute',
    left: Spacing.MEDIUM,
    borderRadius: 4,
    backgroundColor: Color.YELLOW_400,
  },
  first: { top: Spacing.MEDIUM },
  // The photo above covers the upper part of this one.
  later: { top: '33%' },
});
