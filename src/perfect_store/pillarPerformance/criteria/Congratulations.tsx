import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

export function Congratulations() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={styles.congratulations}>
      <Headline6Text align="center">
        {t(Resources.PERFECT_STORE_PILLAR_PERFORMANCE_CONGRATULATIONS)}
      </Headline6Text>
      <BodyText align="center">
        {t(Resources.PERFECT_STORE_PILLAR_PERFORMANCE_KEEP_GOOD_WORK)}
      </BodyText>
    </View>
  );
}
