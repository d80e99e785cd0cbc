const FORMAT = new Intl.NumberFormat('pt-BR', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
});

/** A price in Brazilian reais, since all sample shops are in Brazil. */
export const formatPrice = (price: number): string => `R$ ${FORMAT.format(price)}`;
