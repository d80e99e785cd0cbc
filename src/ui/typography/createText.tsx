import type { FunctionComponent, ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';

interface Overrides {
  color?: string;
  line?: number;
  align?: TextStyle['textAlign'];
  transform?: TextStyle['textTransform'];
  size?: number;
  fontStyle?: TextStyle['fontStyle'];
  isBold?: boolean;
  style?: StyleProp<TextStyle>;
}

interface Attributes {
  testID?: string;
  numberOfLines?: number;
}

type TypographyProps = { children?: ReactNode } & Overrides & Attributes;

/**
 * Makes a text component that takes only the overrides and attributes named here. Where overrides
 * conflict, the last one counts.
 */
export function createText<
  Override extends keyof Overrides,
  Attribute extends keyof Attributes = never,
>(
  baseStyle: TextStyle | undefined,
  overrides: readonly Override[],
  attributes: readonly Attribute[] = [],
  defaultTestID?: string,
) {
  const taken = new Set<keyof Attributes>(attributes);

  function TypographyText({
    children,
    testID = defaultTestID,
    numberOfLines,
    ...given
  }: TypographyProps) {
    const styles = getOverrideStyles(given);
    return (
      <Text
        style={[baseStyle, overrides.map((name) => styles[name])]}
        testID={taken.has('testID') ? testID : undefined}
        numberOfLines={taken.has('numberOfLines') ? numberOfLines : undefined}
      >
        {children}
      </Text>
    );
  }

  return TypographyText as FunctionComponent<
    Pick<TypographyProps, 'children' | Override | Attribute>
  >;
}

/** Ignores overrides that are 0 or "". */
function getOverrideStyles({
  color,
  line,
  align,
  transform,
  size,
  fontStyle,
  isBold,
  style,
}: Overrides): Record<keyof Overrides, StyleProp<TextStyle>> {
  return {
    color: color ? { color } : undefined,
    line: line ? { lineHeight: line } : undefined,
    align: align ? { textAlign: align } : undefined,
    transform: transform ? { textTransform: transform } : undefined,
    size: size ? { fontSize: size } : undefined,
    fontStyle: fontStyle ? { fontStyle } : undefined,
    isBold: isBold ? { fontWeight: 'bold' } : undefined,
    style,
  };
}
