import { StyleSheet, View } from 'react-native';
import { PhotoPreviewer } from '@/image_recognition/camera/photos/PhotoPreviewer';
import { ModuleViewScreenTestIds } from '@/image_recognition/components/testIds';
import type { SampleModule } from '@/image_recognition/screens/moduleView/mockModules';

export function ModulePreview({ module }: { module: SampleModule }) {
  return (
    <View testID={ModuleViewScreenTestIds.modulePreview} style={styles.box}>
      <PhotoPreviewer
        // A new module must not be drawn in the measures of the one before it.
        key={module.id}
        photos={module.photos.map(({ uri }) => uri)}
        zoomable={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1 } });
