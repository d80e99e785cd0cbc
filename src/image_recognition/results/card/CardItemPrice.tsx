import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { CardItemFigure } from '@/image_recognition/results/card/CardItemFigure';
import { currencyFormatter } from '@/image_recognition/state/language/currencyFormatter';
import { getLanguageConfigurations } from '@/image_recognition/state/language/getLanguageConfigurations';

interface CardItemPriceProps {
  visible: boolean;
  prices: readonly number[];
}

export function CardItemPrice({ visible, prices }: CardItemPriceProps) {
  const { t } = useTranslation();
  const [{ currency, numberFormatSettings }] = useState(getLanguageConfigurations);
  if (!visible) return null;

  const format = (price: number) =>
    currencyFormatter(price, {
      symbol: currency.symbol,
      decimalSeparator: numberFormatSettings.decimalSeparator,
      thousandsSeparator: numberFormatSettings.groupingSeparator,
    });
  if (prices.length === 1) {
    return <CardItemFigure value={format(prices[0])} label={t(Resources.RI_PRODUCT_PRICE)} />;
  }
  const lowest = format(Math.min(...prices));
  const highest = format(Math.max(...prices));
  return (
    <CardItemFigure
      value={`${lowest} ${t(Resources.RI_PRICE_RANGE_SEPARATOR)} ${highest}`}
      label={t(Resources.RI_PRICE_RANGE)}
    />
  );
}
