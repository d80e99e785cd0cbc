import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '@/ui/components/Row';
import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { InfoCircleOutline } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface TotalizerTitleProps {
  children: ReactNode;
  /** The explanation behind the help icon; without it there is no icon. */
  tooltipMessage?: string;
}

export function TotalizerTitle({ children, tooltipMessage }: TotalizerTitleProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Row align="center" style={styles.row}>
      <View style={styles.title}>{children}</View>
      {tooltipMessage && (
        <Tooltip
          isVisible={isOpen}
          content={tooltipMessage}
          onClose={() => setIsOpen(false)}
          bubbleStyle={styles.bubble}
        >
          <Touchable
            testID="totalizer-info"
            accessibilityRole="button"
            accessibilityLabel={tooltipMessage}
            hitSlop={Spacing.MEDIUM}
            onPress={() => setIsOpen(true)}
          >
            <InfoCircleOutline width={16} height={16} color={Color.BLACK_500} />
          </Touchable>
        </Tooltip>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { gap: Spacing.EXTRA_SMALL },
  title: { flexShrink: 1 },
  bubble: { minWidth: 200 },
});
