import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/strategyCard/StrategyCard.styles';
import { CardHighlightedRow } from '@/ui/components/cards/CardParts';
import { useStyles } from '@/ui/theme/useStyles';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

export function StrategyCardFooter({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <CardHighlightedRow style={style}>
      <BodySmallInvertText color={styles.footerText.color}>
        {t(Resources.PERFECT_STORE_SEE_STRATEGY_DETAILS)}
      </BodySmallInvertText>
    </CardHighlightedRow>
  );
}
