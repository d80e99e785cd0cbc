import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { mountScoreLabel } from '@/perfect_store/scores/formatScore';
import type { RatedScore } from '@/perfect_store/scores/StrategyScore';
import { CardTitleLabel } from '@/ui/components/CardTitleLabel';

/** A space without a width: a narrow line breaks here instead of within a number. */
const LINE_BREAK_CHANCE = '\u200B';

interface PointAchievedFractionProps {
  score: Omit<RatedScore, 'percent'>;
  /** The font sizes of the two numbers; 0 counts as not given. */
  top?: number;
  bottom?: number;
  style?: ComponentProps<typeof CardTitleLabel>['style'];
  /** The line below says "points" instead of the standing's name. */
  useDefaultLabel?: boolean;
}

/** The achieved and the possible points, with the name of their standing below. */
export function PointAchievedFraction({
  score: { top: achieved, bottom: most, status },
  top,
  bottom,
  style,
  useDefaultLabel = false,
}: PointAchievedFractionProps) {
  const { t } = useTranslation();
  const topSize = { fontSize: top || 28 };
  const label = useDefaultLabel ? Resources.PERFECT_STORE_POINTS_ACHIEVED : status.label;
  return (
    <CardTitleLabel
      // The line's height follows its own font size, not that of the numbers in it.
      style={{ ...style, title: [topSize, style?.title] }}
      title={
        <>
          <Text style={topSize}>{mountScoreLabel(Number(achieved))}</Text>
          {LINE_BREAK_CHANCE}
          <Text style={{ fontSize: bottom || 16 }}>{`/${mountScoreLabel(Number(most))}`}</Text>
        </>
      }
      label={status.labelMobile || (label ? t(label) : '')}
    />
  );
}
