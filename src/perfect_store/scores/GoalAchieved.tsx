import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { mountScoreLabel } from '@/perfect_store/scores/formatScore';
import { CardTitleLabel } from '@/ui/components/CardTitleLabel';

interface GoalAchievedProps {
  percentage: number;
  style?: ComponentProps<typeof CardTitleLabel>['style'];
}

export function GoalAchieved({ percentage, style }: GoalAchievedProps) {
  const { t } = useTranslation();
  return (
    <CardTitleLabel
      title={`${mountScoreLabel(percentage)}%`}
      label={t(Resources.PERFECT_STORE_ACHIEVED_PERCENT_LABEL)}
      style={style}
    />
  );
}
