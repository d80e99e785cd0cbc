import { useState } from 'react';
import { Text, type ColorValue, type StyleProp, type TextStyle } from 'react-native';
import type { ConsolidationFormula } from '@/perfect_store/scores/ConsolidationFormula';
import { Styles } from '@/perfect_store/scores/scores.styles';
import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { InfoCircleOutline } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface PerfectStoreConsolidatedTooltipProps {
  consolidationFormula: ConsolidationFormula;
  shouldCapitalizeType?: boolean;
  typeStyle?: StyleProp<TextStyle>;
  iconStyle?: { color?: ColorValue; width?: number; height?: number };
  boldFirstWord?: boolean;
  /** Shows only the formula's type: it can't be pressed and explains nothing. */
  disabled?: boolean;
  onPress?: () => void;
}

const ICON_SIZE = 11;

export function PerfectStoreConsolidatedTooltip({
  consolidationFormula: { type, tip },
  shouldCapitalizeType = false,
  typeStyle,
  iconStyle,
  boldFirstWord = false,
  disabled = false,
  onPress,
}: PerfectStoreConsolidatedTooltipProps) {
  const styles = useStyles(Styles);
  const [isOpen, setIsOpen] = useState(false);

  const text = shouldCapitalizeType
    ? type.charAt(0).toUpperCase() + type.slice(1).toLowerCase()
    : type;
  const [firstWord, ...otherWords] = boldFirstWord ? text.split(' ') : [];
  const rest = boldFirstWord ? otherWords.join(' ') : text;

  return (
    <Tooltip
      isVisible={isOpen}
      content={tip}
      onClose={() => setIsOpen(false)}
      style={styles.formulaBox}
      bubbleStyle={styles.tip}
    >
      <Touchable
        disabled={disabled}
        accessibilityRole={disabled ? undefined : 'button'}
        hitSlop={Spacing.MEDIUM}
        style={styles.formula}
        onPress={() => {
          onPress?.();
          setIsOpen(true);
        }}
      >
        <Text style={[styles.formulaText, typeStyle]}>
          {firstWord !== undefined && <Text style={styles.bold}>{`${firstWord} `}</Text>}
          {rest && `${rest} `}
        </Text>
        {!disabled && (
          <InfoCircleOutline
            width={iconStyle?.width ?? ICON_SIZE}
            height={iconStyle?.height ?? ICON_SIZE}
            color={iconStyle?.color ?? styles.formulaIcon.color}
          />
        )}
      </Touchable>
    </Tooltip>
  );
}
