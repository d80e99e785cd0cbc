import type { ReactElement, ReactNode } from 'react';
import { ActivityIndicator, Text, View, type TextStyle, type ViewStyle } from 'react-native';
import { FittingText } from '@/platform/FittingText';
import { getIconSize, type ButtonSize } from '@/ui/components/buttons/getIconSize';
import { Row } from '@/ui/components/Row';
import type { IconProps } from '@/ui/icons/IconProps';
import { tintIcon } from '@/ui/icons/tintIcon';
import { Spacing } from '@/ui/theme/Spacing';
import { styles as typography } from '@/ui/typography/styles';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

export interface ButtonContentProps {
  color: string;
  /** A number sets the button's height. */
  size?: ButtonSize | number;
  /** A circle shows only its icon or spinner. */
  shape?: 'default' | 'rounded' | 'flat' | 'circle';
  children?: ReactNode;
  textAlign?: TextStyle['textAlign'];
  /** Makes the label's letters smaller until it fits, for a button too narrow for its words. */
  isOneLine?: boolean;
  Icon?: ReactElement<IconProps>;
  RightIcon?: ReactElement<IconProps>;
  /** The gap between the label and its icon or spinner. */
  iconGap?: number;
  /** Shows a spinner in place of the icons. */
  loading?: boolean;
  loadingIconSize?: number;
  /** "left" works only for a button with a left icon, which the spinner replaces. */
  loadingIconPosition?: 'left' | 'right';
}

const FONT_SIZES: Record<ButtonSize, number> = { small: 13, medium: 14, large: 18 };

export function ButtonContent({
  color,
  size = 'medium',
  shape,
  children,
  textAlign = 'auto',
  isOneLine = false,
  Icon,
  RightIcon,
  iconGap,
  loading = false,
  loadingIconSize = Spacing.LARGE,
  loadingIconPosition = 'right',
}: ButtonContentProps) {
  const hasLabel = Boolean(children);
  const drawIcon = (icon: ReactElement<IconProps>) =>
    tintIcon(icon, color, getIconSize(size).width);
  const drawSpinner = (testID: string, style: ViewStyle) => (
    <ActivityIndicator testID={testID} color={color} size={loadingIconSize} style={style} />
  );

  if (shape === 'circle') {
    const spinnerStyle = { marginLeft: hasLabel ? Spacing.EXTRA_SMALL : 0 };
    return (
      <Row align="center">
        {loading ? drawSpinner('circle-button-loading', spinnerStyle) : Icon && drawIcon(Icon)}
      </Row>
    );
  }

  const labelSize = typeof size !== 'number' && { fontSize: FONT_SIZES[size] };
  const outerGap = iconGap ?? 0;
  const labelGap = iconGap ?? Spacing.EXTRA_SMALL;
  const leftSpinnerStyle = {
    marginRight: hasLabel ? iconGap || Spacing.EXTRA_SMALL : outerGap,
  };
  const rightSpinnerStyle = hasLabel
    ? { marginLeft: (RightIcon && iconGap) || Spacing.EXTRA_SMALL }
    : { marginHorizontal: outerGap };

  return (
    <Row align="center" style={isOneLine && { maxWidth: '100%' }}>
      {Icon && (
        <>
          <View
            testID="regular-button-icon-wrapper"
            style={{ marginLeft: hasLabel || loading ? 0 : outerGap }}
          />
          {!loading && (
            <View style={{ marginRight: hasLabel ? labelGap : 0 }}>{drawIcon(Icon)}</View>
          )}
          {loading &&
            loadingIconPosition === 'left' &&
            drawSpinner('regular-button-loading', leftSpinnerStyle)}
        </>
      )}
      {/* Lets a long label wrap or shrink instead of running out of the button. */}
      <View style={{ flexShrink: 1 }}>
        {isOneLine ? (
          <FittingText
            testID="button-text"
            style={[typography.subtitleSmallText, { color, textAlign }, labelSize]}
          >
            {children}
          </FittingText>
        ) : (
          <SubtitleSmallText color={color} align={textAlign}>
            <Text testID="button-text" style={labelSize}>
              {children}
            </Text>
          </SubtitleSmallText>
        )}
      </View>
      {loading && loadingIconPosition === 'right' ? (
        drawSpinner('regular-button-loading', rightSpinnerStyle)
      ) : (
        <View style={{ marginLeft: RightIcon && !loading ? labelGap : outerGap }}>
          {RightIcon && !loading && drawIcon(RightIcon)}
        </View>
      )}
    </Row>
  );
}
