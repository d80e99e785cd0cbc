import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TutorialModalTestIds } from '@/image_recognition/camera/tutorial/TutorialModalTestIds';

interface MediaProps {
  children: ReactNode;
}

export const Media = ({ children }: MediaProps) => (
  <View testID={TutorialModalTestIds.stepResource} style={styles.media}>
    {children}
  </View>
);

const styles = StyleSheet.create({ media: { borderRadius: 16, overflow: 'hidden' } });
