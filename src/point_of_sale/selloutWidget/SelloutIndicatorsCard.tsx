import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { FieldDisplay } from '@/point_of_sale/selloutWidget/FieldDisplay';
import { selloutDataFormat } from '@/point_of_sale/selloutWidget/selloutDataFormat';
import type { SelloutInfo } from '@/point_of_sale/selloutWidget/SelloutInfo';
import { Styles } from '@/point_of_sale/selloutWidget/SelloutWidget.styles';
import { ddMMMyyyyStringFormat } from '@/services/dates/dateStringFormats';
import { Card } from '@/ui/components/cards/Card';
import { CardFooterButton } from '@/ui/components/cards/CardFooterButton';
import { CardBody } from '@/ui/components/cards/CardParts';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';
import { BodySmallText } from '@/ui/typography/TypographyIndex';

interface SelloutIndicatorsCardProps {
  info: SelloutInfo;
  onPress: () => void;
}

const SHOWN = 3;

/** Shows the first figures; a press anywhere on the card opens all of them. */
export function SelloutIndicatorsCard({ info, onPress }: SelloutIndicatorsCardProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { lastSalesDate, indicators } = info;
  const total = indicators.length;
  const itemsToShow = indicators.slice(0, SHOWN);

  return (
    <>
      {lastSalesDate && (
        <View style={styles.date}>
          <BodySmallText testID="sales-date" color={styles.title.color}>
            {`${withColon(t(Resources.SELLOUT_SALES_DATE))} ${ddMMMyyyyStringFormat(lastSalesDate)}`}
          </BodySmallText>
        </View>
      )}
      <Card style={styles.card}>
        <Touchable testID="sellout-card" accessibilityRole="button" onPress={onPress}>
          <CardBody>
            {itemsToShow.map(({ description, value }, position) => (
              <FieldDisplay
                key={position}
                title={description}
                value={selloutDataFormat(value)}
                showDivider={position < itemsToShow.length - 1}
              />
            ))}
          </CardBody>
          {total > SHOWN && (
            <CardFooterButton disabled label={`${t(Resources.SELLOUT_SHOW_ALL)} (${total})`} />
          )}
        </Touchable>
      </Card>
    </>
  );
}
