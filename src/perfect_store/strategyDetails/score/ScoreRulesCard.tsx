import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { toFixedIfNecessary } from '@/perfect_store/scores/formatScore';
import type { StandingRange } from '@/perfect_store/scores/standingRanges';
import { IconStatusColor } from '@/perfect_store/scores/standings/IconStatusColor';
import { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';
import { Styles } from '@/perfect_store/strategyDetails/score/strategyScore.styles';
import { Card } from '@/ui/components/cards/Card';
import { CardBody, CardHeader } from '@/ui/components/cards/CardParts';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface ScoreRulesCardProps {
  /** The standing of the current score. */
  bold?: ScoreStatusLabel;
  perfectRange: StandingRange;
  attentionRange: StandingRange;
  criticalRange: StandingRange;
}

/** The range of percentages for each standing. */
export function ScoreRulesCard({
  bold,
  perfectRange,
  attentionRange,
  criticalRange,
}: ScoreRulesCardProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles(Styles);

  const rules = [
    {
      status: ScoreStatusLabel.PERFECT,
      range: perfectRange,
      star: IconStatusColor.PERFECT_STORE,
    },
    {
      status: ScoreStatusLabel.WARNING,
      range: attentionRange,
      star: IconStatusColor.IN_ATTENTION,
    },
    { status: ScoreStatusLabel.CRITICAL, range: criticalRange, star: IconStatusColor.CRITICAL },
  ];

  return (
    <Card>
      <CardHeader>
        <Text style={styles.heading}>{t(Resources.PERFECT_STORE_CRITERIA_DETAILS)}</Text>
      </CardHeader>
      <CardBody>
        {rules.map(({ status, range, star }) => {
          const limits = t(Resources.PERFECT_STORE_ITEM_DESCRIPTION, {
            start: `${toFixedIfNecessary(range.min)}%`,
            end: `${toFixedIfNecessary(range.max)}%`,
          });
          return (
            <View key={status} style={styles.rule}>
              <PerfectStoreStar
                width={24}
                height={24}
                colors={{ body: theme.colors.perfectStoreIcon, star }}
              />
              <Text style={[styles.ruleText, status === bold && styles.boldRuleText]}>
                {`${limits} : ${getStatingLabel(range.labelMobile, t(status))}`}
              </Text>
            </View>
          );
        })}
      </CardBody>
    </Card>
  );
}

/** The client's own name of a standing, where it has given one. */
const getStatingLabel = (value: string | undefined, fallback: string): string => value || fallback;
