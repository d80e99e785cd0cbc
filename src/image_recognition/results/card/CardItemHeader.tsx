import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { styles as typography } from '@/ui/typography/styles';

interface CardItemHeaderProps {
  facingVisible: boolean;
  facing: string;
  name: string;
}

/** A product's name, after its number of facings. */
export const CardItemHeader = memo(function CardItemHeader({
  facingVisible,
  facing,
  name,
}: CardItemHeaderProps) {
  return (
    <Text style={styles.title}>
      {facingVisible && <Text style={styles.facing}>{`${facing} `}</Text>}
      {name}
    </Text>
  );
});

const styles = StyleSheet.create({
  title: { ...typography.subtitleSmallText, flexShrink: 1, color: Color.BLACK_800 },
  facing: { color: Color.BLUE_700 },
});
