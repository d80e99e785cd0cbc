import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { RobotoBodyText, RobotoHeadline6Text } from '@/ui/typography/TypographyIndex';

interface HeaderProps {
  /** Runs when the user presses "Clear". */
  onPress: () => void;
}

/** The header of a filter screen on Android, where the navigation's own header is hidden. */
export function Header({ onPress }: HeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  return (
    <Row align="center" justify="space-between" style={{ paddingVertical: Spacing.MEDIUM }}>
      <RobotoHeadline6Text color={colors.textColor}>
        {t(Resources.POS_LIST_FILTER_LABEL)}
      </RobotoHeadline6Text>
      <Touchable hitSlop={Spacing.MEDIUM} onPress={onPress}>
        <RobotoBodyText color={colors.buttonPrimaryColor}>
          {t(Resources.POS_LIST_FILTER_CLEAR)}
        </RobotoBodyText>
      </Touchable>
    </Row>
  );
}
