import { StyleSheet, View } from 'react-native';
import { PhotoPreviewer } from '@/image_recognition/camera/photos/PhotoPreviewer';
import { ModuleViewScreenTestIds } from '@/image_recognition/components/testIds';
import type { SampleModule } from '@/image_recognition/screens/moduleView/mockModules';

export function ModulePreview({ module }: { module: SampleModule }) {
  return (
    <View testID={ModuleViewScreenTestIds.modulePreview} style={styles.box}>
      <PhotoPreviewer
        // A new key keeps the next module from being drawn in the size of the one before.
        key={module.id}
        photos={module.photos.map(({ uri }) => uri)}
        zoomable={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1 } });
