import { StyleSheet, View } from 'react-native';
import { TutorialModalTestIds } from '@/image_recognition/camera/tutorial/TutorialModalTestIds';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding } from '@/ui/theme/StylesFactory';
import { BodySmallText } from '@/ui/typography/TypographyIndex';

interface StepsProps {
  current: number;
  total: number;
}

export const Steps = ({ current, total }: StepsProps) => (
  <View style={styles.pill}>
    <BodySmallText testID={TutorialModalTestIds.stepIndicator} color={Color.BLACK_700}>
      {`${current} / ${total}`}
    </BodySmallText>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    ...padding(Spacing.MINIMAL, Spacing.SMALL),
    borderWidth: 1,
    borderRadius: Spacing.MEDIUM,
    borderColor: Color.BLACK_200,
  },
});
