import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TutorialModalTestIds } from '@/image_recognition/camera/tutorial/TutorialModalTestIds';
import { Color } from '@/ui/theme/Color';
import { Headline6Text } from '@/ui/typography/TypographyIndex';

interface TitleProps {
  children: ReactNode;
}

export const Title = ({ children }: TitleProps) => (
  <View style={styles.title}>
    <Headline6Text testID={TutorialModalTestIds.stepTitle} color={Color.BLACK_900}>
      {children}
    </Headline6Text>
  </View>
);

const styles = StyleSheet.create({ title: { flex: 1 } });
