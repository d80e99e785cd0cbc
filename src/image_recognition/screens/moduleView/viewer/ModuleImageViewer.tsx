import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Resources } from '@/i18n/Resources';
import { ModuleViewScreenTestIds } from '@/image_recognition/components/testIds';
import { ModuleNavigation } from '@/image_recognition/screens/moduleView/viewer/ModuleNavigation';
import { ModulePreview } from '@/image_recognition/screens/moduleView/viewer/ModulePreview';
import { useModuleImageViewer } from '@/image_recognition/screens/moduleView/viewer/useModuleImageViewer';
import { Color } from '@/ui/theme/Color';

interface ModuleImageViewerProps {
  progress: SharedValue<number>;
  sheetHeight: SharedValue<number>;
  onToggle: () => void;
  onNavigate: () => void;
}

export function ModuleImageViewer({
  progress,
  sheetHeight,
  onToggle,
  onNavigate,
}: ModuleImageViewerProps) {
  const { t } = useTranslation();
  const {
    module,
    hasPrev,
    hasNext,
    goToPrev,
    goToNext,
    close,
    imageStyle,
    chevronsStyle,
    onLayout,
  } = useModuleImageViewer({ onNavigate, progress, sheetHeight });

  return (
    <View
      testID={ModuleViewScreenTestIds.moduleImageViewerContainer}
      style={styles.area}
      onLayout={onLayout}
    >
      <Pressable
        testID={ModuleViewScreenTestIds.moduleImageTapArea}
        accessibilityRole="imagebutton"
        accessibilityLabel={t(Resources.RI_PHOTO)}
        style={styles.tapArea}
        onPress={onToggle}
      >
        <Animated.View style={imageStyle}>
          <ModulePreview module={module} />
        </Animated.View>
      </Pressable>
      <ModuleNavigation
        hasPrev={hasPrev}
        hasNext={hasNext}
        onPrev={goToPrev}
        onNext={goToNext}
        onClose={close}
        chevronsAnimatedStyle={chevronsStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: Color.BLACK },
  tapArea: { flex: 1 },
});
