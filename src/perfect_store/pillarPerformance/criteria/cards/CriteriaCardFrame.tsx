import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PillarCriteriaHeader } from '@/perfect_store/pillarPerformance/criteria/cards/PillarCriteriaHeader';
import type {
  CriteriaFilter,
  CriteriaModel,
} from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { Card } from '@/ui/components/cards/Card';
import { CardAccordion } from '@/ui/components/cards/CardAccordion';

/** The props that all kinds of criterion cards share. */
export interface CriteriaCardProps {
  criteria: CriteriaModel;
  filter: CriteriaFilter;
  isExpanded: boolean;
  onPress: () => void;
  onScoreInfoPress: () => void;
}

interface CriteriaCardFrameProps {
  criteria: CriteriaModel;
  disabled: boolean;
  isOpen: boolean;
  instantAnimation?: boolean;
  onPress: () => void;
  /** Called with true when the card starts to open or close, and with false at the end. */
  onAnimationChange?: (isAnimating: boolean) => void;
  children: ReactNode;
}

export function CriteriaCardFrame({
  criteria,
  disabled,
  isOpen,
  instantAnimation,
  onPress,
  onAnimationChange,
  children,
}: CriteriaCardFrameProps) {
  const { t } = useTranslation();
  // Most of the cards stay closed, so they draw what is in them only once it can be seen.
  const [hasContent, setHasContent] = useState(isOpen);
  if (isOpen && !hasContent) setHasContent(true);

  const changeAnimation = (isAnimating: boolean) => {
    if (!isAnimating && !isOpen) setHasContent(false);
    onAnimationChange?.(isAnimating);
  };

  return (
    // Screen readers meet the heading as the button, and what is in the open card by itself.
    <Pressable accessible={false} focusable={false} disabled={disabled} onPress={onPress}>
      <Card>
        <View
          accessible
          accessibilityRole="button"
          accessibilityState={{ disabled, expanded: isOpen }}
        >
          <PillarCriteriaHeader criteria={criteria} />
        </View>
        <CardAccordion
          label={t(
            disabled
              ? Resources.PERFECT_STORE_PILLAR_PERFORMANCE_CARD_FOOTER_NO_LOSSES
              : Resources.PERFECT_STORE_PILLAR_PERFORMANCE_CARD_FOOTER_VIEW_ITEMS,
          )}
          disabled={disabled}
          isOpen={isOpen}
          instantAnimation={instantAnimation}
          onAnimationChange={changeAnimation}
        >
          {hasContent && children}
        </CardAccordion>
      </Card>
    </Pressable>
  );
}
