import { memo, type ReactElement } from 'react';
import { Styles } from '@/ui/components/FilterChip.styles';
import { Gap } from '@/ui/components/Gap';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { useFollowingState } from '@/ui/hooks/useFollowingState';
import type { IconProps } from '@/ui/icons/IconProps';
import { Check } from '@/ui/icons/IconsIndex';
import { tintIcon } from '@/ui/icons/tintIcon';
import { useTheme } from '@/ui/theme/useTheme';
import { styles as typography } from '@/ui/typography/styles';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface FilterChipProps<Id extends string | number> {
  id: Id;
  text: string;
  /** Replaces the check mark before the text of a focused chip. */
  Icon?: ReactElement<IconProps>;
  focus?: boolean;
  disabled?: boolean;
  /** The chip changes its look at once, but the caller decides its next `focus`. */
  onPress?: (id: Id) => void;
  showIcon?: boolean;
}

function FilterChipView<Id extends string | number>({
  id,
  text,
  Icon,
  focus = false,
  disabled = false,
  onPress,
  showIcon = false,
}: FilterChipProps<Id>) {
  const { theme } = useTheme();
  const [isFocused, setIsFocused] = useFollowingState(focus);
  const styles = new Styles(theme).get(isFocused, disabled);
  const iconSize = typography.bodyText.fontSize;

  return (
    <Touchable
      testID="filter-chip"
      accessibilityRole="checkbox"
      aria-checked={isFocused}
      aria-label={text}
      disabled={disabled}
      style={styles.chip}
      onPress={() => {
        setIsFocused(!isFocused);
        onPress?.(id);
      }}
    >
      <Row align="center">
        {isFocused && showIcon && (
          <>
            {Icon ? (
              tintIcon(Icon, theme.colors.filterChipFocusColor, iconSize)
            ) : (
              <Check width={iconSize} height={iconSize} color={styles.text.color} />
            )}
            <Gap xsmall />
          </>
        )}
        <BodyText style={styles.text}>{text}</BodyText>
      </Row>
    </Touchable>
  );
}

/** An option that can be switched on and off. */
export const FilterChip = memo(FilterChipView) as typeof FilterChipView;
