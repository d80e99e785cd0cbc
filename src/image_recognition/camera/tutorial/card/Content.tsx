import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TutorialModalTestIds } from '@/image_recognition/camera/tutorial/TutorialModalTestIds';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface ContentProps {
  description: string;
  children?: ReactNode;
}

export const Content = ({ description, children }: ContentProps) => (
  <View style={styles.content}>
    {!!description && (
      <BodyText testID={TutorialModalTestIds.stepDescription} color={Color.BLACK_700}>
        {description}
      </BodyText>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  content: { gap: Spacing.MEDIUM, paddingHorizontal: Spacing.MEDIUM, paddingTop: Spacing.SMALL },
});
