import { useMemo, useState } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  type LayoutChangeEvent,
  type LayoutRectangle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getLayoutSizes } from '@/image_recognition/validation/layout/getLayoutSizes';
import { LayoutContainer } from '@/image_recognition/validation/layout/LayoutContainer';
import { PhotoValidationScreenContent } from '@/image_recognition/validation/screen/PhotoValidationScreenContent';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { useStyles } from '@/ui/theme/useStyles';

/** Shows the state of each module's photos, and lets the promoter send them. */
export function PhotoValidationLayoutContainer() {
  const styles = useStyles(Styles);
  const window = useWindowDimensions();
  const [measured, setMeasured] = useState<LayoutRectangle>();
  const { width, height } = measured ?? window;
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // While another screen covers this one, the measured size may be 0.
    const { layout } = nativeEvent;
    if (layout.width > 0 && layout.height > 0) setMeasured(layout);
  };
  const sizes = useMemo(() => getLayoutSizes({ width, height }), [width, height]);

  return (
    <LayoutContainer.Provider value={sizes}>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen} onLayout={measure}>
        <PhotoValidationScreenContent />
      </SafeAreaView>
    </LayoutContainer.Provider>
  );
}

class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      screen: { flex: 1, backgroundColor: this.theme.colors.background },
    });
  }
}
