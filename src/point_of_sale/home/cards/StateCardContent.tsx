import type { ReactElement } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/home/cards/StateCardContent.styles';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { BodySmallText, CustomText, Headline6Text } from '@/ui/typography/TypographyIndex';

interface StateCardContentProps {
  title: string;
  description?: string;
  icon?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Explains why a card has no data yet: texts on the left, a picture on the right. */
export function StateCardContent({ title, description, icon, style }: StateCardContentProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { color } = styles.icon;
  return (
    <View style={[styles.container, style]}>
      <CustomText style={styles.header}>
        {t(Resources.PERFECT_STORE_EMPTY_STATE_TRY_AGAIN_LATER)}
      </CustomText>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Headline6Text color={styles.title.color}>{title}</Headline6Text>
          <BodySmallText color={styles.description.color}>
            {description ?? t(Resources.PERFECT_STORE_EMPTY_STATE_DESCRIPTION)}
          </BodySmallText>
        </View>
        {icon ?? <PerfectStoreStar width={52} height={52} colors={{ star: color, body: color }} />}
      </View>
    </View>
  );
}
