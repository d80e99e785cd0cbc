import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { TotalizerProps } from '@/image_recognition/results/grouped/TotalizerProps';
import { TotalizerTitle } from '@/image_recognition/results/grouped/TotalizerTitle';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyLargeText } from '@/ui/typography/TypographyIndex';

interface TotalizerRowProps extends Pick<TotalizerProps, 'description' | 'tooltipMessage'> {
  title: ReactNode;
  subtitle: ReactNode;
  value?: ReactNode;
  valueStyle: ViewStyle;
  testID: string;
}

/** A group's name with its figures beside it. */
export function TotalizerRow({
  title,
  subtitle,
  value,
  valueStyle,
  description,
  tooltipMessage,
  testID,
}: TotalizerRowProps) {
  return (
    <View testID={testID} style={[styles.row, !description && styles.centred]}>
      <View testID="title-view" style={styles.title}>
        <TotalizerTitle tooltipMessage={tooltipMessage}>{title}</TotalizerTitle>
        {subtitle}
      </View>
      {value && (
        <View testID="value-view" style={valueStyle}>
          {value}
          {description && (
            <BodyLargeText align="right" color={Color.BLACK_500}>
              {description}
            </BodyLargeText>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.SMALL },
  centred: { alignItems: 'center' },
  title: { flexShrink: 1, gap: Spacing.MINIMAL },
});
