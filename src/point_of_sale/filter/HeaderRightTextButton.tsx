import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { RobotoBodyText } from '@/ui/typography/TypographyIndex';

interface HeaderRightTextButtonProps {
  title: string;
  onPress: () => void;
}

export function HeaderRightTextButton({ title, onPress }: HeaderRightTextButtonProps) {
  return (
    <Touchable
      testID="header-ios-right-icon"
      hitSlop={Spacing.MEDIUM}
      // From iOS 26 on, the system draws a glass shape behind the text, which needs this padding.
      style={{ paddingHorizontal: Spacing.SMALL }}
      onPress={onPress}
    >
      <RobotoBodyText color={Color.BLUE_500}>{title}</RobotoBodyText>
    </Touchable>
  );
}
