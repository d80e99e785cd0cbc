import { StyleSheet, View } from 'react-native';
import { Image, type ImageProps } from '@/image_recognition/components/Image';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';

interface MediaPlaceholderProps {
  source: ImageProps['source'];
  aspectRatio?: number;
  testID?: string;
}

/** A frame as wide as its parent, filled by a picture or an animation. */
export function MediaPlaceholder({ source, aspectRatio = 16 / 9, testID }: MediaPlaceholderProps) {
  const { theme } = useTheme();
  return (
    <View
      testID={testID}
      style={[styles.frame, { aspectRatio, backgroundColor: theme.colors.corporateBlack100 }]}
    >
      <Image source={source} contentFit="cover" style={styles.media} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    marginBottom: Spacing.MEDIUM,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  media: { width: '100%', height: '100%' },
});
