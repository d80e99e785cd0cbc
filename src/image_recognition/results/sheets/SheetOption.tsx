import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Dot } from '@/ui/components/Dot';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import type { IconProps } from '@/ui/icons/IconProps';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { tintIcon } from '@/ui/icons/tintIcon';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodySmallInvertText, BodyText } from '@/ui/typography/TypographyIndex';

interface SheetOptionProps {
  Icon?: ReactElement<IconProps>;
  title: string;
  badge?: ReactNode;
  isSelected: boolean;
  /** Whether a press opens further choices. */
  hasChildren?: boolean;
  onPress: () => void;
  testID: string;
}

/** One option in a sheet. */
export function SheetOption({
  Icon,
  title,
  badge,
  isSelected,
  hasChildren = false,
  onPress,
  testID,
}: SheetOptionProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.option, isSelected && styles.selected]}
    >
      {Icon && <View style={styles.icon}>{tintIcon(Icon, Color.BLUE_500, 24)}</View>}
      <View style={styles.texts}>
        <View style={styles.title}>
          <BodyText color={Color.BLACK_900}>{title}</BodyText>
        </View>
        {badge}
        {isSelected && (
          <Row align="center" style={styles.mark}>
            <View testID="selected-option">
              <Dot color={Color.BLUE_500} />
            </View>
            <BodySmallInvertText color={Color.BLACK_400}>
              {t(Resources.RI_BOTTOMSHEET_FILTER_SELECTED)}
            </BodySmallInvertText>
          </Row>
        )}
      </View>
      {hasChildren && <ChevronRight width={24} height={24} color={Color.BLACK_600} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: Spacing.MEDIUM,
    backgroundColor: Color.WHITE,
  },
  selected: { backgroundColor: Color.BLACK_75 },
  icon: { marginRight: Spacing.MEDIUM },
  // On a narrow phone the "selected" mark moves to its own line, so that no word breaks.
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.MEDIUM,
  },
  title: { flexShrink: 1 },
  mark: { gap: Spacing.EXTRA_SMALL },
});
