import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gap } from '@/ui/components/Gap';
import { Row } from '@/ui/components/Row';
import { VGap } from '@/ui/components/VGap';
import { CloseCircle } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface BTSAlertCardProps {
  type: 'danger' | 'warning' | 'info';
  title: string;
  text?: ReactNode;
  count: number;
  /** The number behind the count; without it, the count stands alone. */
  total?: number;
}

const colors = {
  danger: { color: Color.RED_900, background: Color.RED_100 },
  warning: { color: Color.YELLOW_900, background: Color.YELLOW_100 },
  info: { color: Color.BLUE_900, background: Color.BLUE_100 },
};

/** One thing that the promoter should know before sending the survey. */
export function BTSAlertCard({ type, title, text, count, total }: BTSAlertCardProps) {
  const { color, background } = colors[type];
  return (
    <View style={[styles.card, { backgroundColor: background }]}>
      <Row align="center" justify="space-between">
        <Row align="center" style={styles.title}>
          {type !== 'info' && (
            <>
              <CloseCircle width={20} height={20} color={color} style={styles.icon} />
              <Gap small />
            </>
          )}
          <View style={styles.title}>
            <SubtitleSmallText color={color}>{title}</SubtitleSmallText>
          </View>
        </Row>
        <Gap small />
        <View style={styles.pill}>
          <BodyText color={color}>{`${count} ${total ? `/ ${total}` : ''}`}</BodyText>
        </View>
      </Row>
      {text && (
        <>
          <VGap small />
          {typeof text === 'string' ? <BodyText color={color}>{text}</BodyText> : text}
        </>
      )}
    </View>
  );
}

type AlertProps = Omit<BTSAlertCardProps, 'type'>;

export const DangerBTSAlert = (props: AlertProps) => <BTSAlertCard {...props} type="danger" />;

export const WarningBTSAlert = (props: AlertProps) => <BTSAlertCard {...props} type="warning" />;

export const InfoBTSAlert = (props: Omit<AlertProps, 'total'>) => (
  <BTSAlertCard {...props} type="info" />
);

const styles = StyleSheet.create({
  card: { marginVertical: Spacing.EXTRA_SMALL, padding: Spacing.MEDIUM, borderRadius: 8 },
  title: { flexShrink: 1 },
  icon: { flexShrink: 0 },
  pill: {
    paddingHorizontal: Spacing.SMALL,
    paddingVertical: Spacing.MINIMAL,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
});
