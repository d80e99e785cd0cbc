import { View } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodySmallText, Headline6Text } from '@/ui/typography/TypographyIndex';

interface FeedbackTextProps {
  title: string;
  text: string;
}

export function FeedbackText({ title, text }: FeedbackTextProps) {
  const { colors } = useTheme().theme;
  return (
    <View>
      <View style={{ marginVertical: Spacing.MEDIUM }}>
        <Headline6Text align="center" color={colors.corporateBlack900}>
          {title}
        </Headline6Text>
      </View>
      <BodySmallText align="center" color={colors.corporateBlack600}>
        {text}
      </BodySmallText>
    </View>
  );
}
