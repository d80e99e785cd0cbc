import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/scores/scores.styles';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

export function SeeAllButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <Touchable
      testID="see-all-button"
      accessibilityRole="button"
      hitSlop={Spacing.SMALL}
      style={styles.seeAll}
      onPress={onPress}
    >
      <BodySmallInvertText color={Color.BLUE_500}>
        {t(Resources.PERFECT_STORE_SEE_ALL)}
      </BodySmallInvertText>
      <ChevronRight width={20} height={20} color={Color.BLUE_500} />
    </Touchable>
  );
}
