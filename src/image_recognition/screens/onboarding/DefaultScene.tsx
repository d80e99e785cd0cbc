import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PhotoGuide } from '@/image_recognition/components/PhotoGuide';
import type { OnboardingEntry } from '@/image_recognition/screens/onboarding/carouselData';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

/** A page that explains one way of photographing a module. */
export function DefaultScene({ title = '', description = '', photoMode }: OnboardingEntry) {
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={styles.scene} showsVerticalScrollIndicator={false}>
      <Text testID="default-onboarding-title" numberOfLines={2} style={styles.title}>
        {t(title)}
      </Text>
      <View testID="default-onboarding-image" style={styles.picture}>
        {photoMode && <PhotoGuide photoMode={photoMode} {...PICTURE_SIZE} />}
      </View>
      <Text testID="default-onboarding-description" style={styles.description}>
        {t(description)}
      </Text>
    </ScrollView>
  );
}

const PICTURE_SIZE = { width: 240, height: 275 };

const styles = StyleSheet.create({
  scene: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', gap: Spacing.SMALL },
  title: {
    color: Color.WHITE,
    fontFamily: ThemeFonts.OPEN_SANS_BOLD,
    fontSize: 24,
    lineHeight: 32,
    textAlign: 'center',
  },
  picture: { ...PICTURE_SIZE, alignItems: 'center', justifyContent: 'center' },
  description: {
    color: Color.WHITE,
    fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
    fontSize: 16,
    lineHeight: 22,
  },
});
