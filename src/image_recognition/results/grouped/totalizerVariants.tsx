import type { ComponentType } from 'react';
import { SecondLevelTotalizerCard } from '@/image_recognition/results/grouped/SecondLevelTotalizerCard';
import { TotalizerCard } from '@/image_recognition/results/grouped/TotalizerCard';
import type { TotalizerProps } from '@/image_recognition/results/grouped/TotalizerProps';
import { Color } from '@/ui/theme/Color';

type VariantProps = Omit<TotalizerProps, 'style'>;

const paint = (Base: ComponentType<TotalizerProps>, border: string, background: string) => {
  const style = { borderColor: border, backgroundColor: background };
  return function Totalizer(props: VariantProps) {
    return <Base {...props} style={style} />;
  };
};

/** Missing products have no figures that a tooltip could explain. */
const leaveTooltipOut = (Variant: ComponentType<VariantProps>) =>
  function MissingTotalizer(props: VariantProps) {
    return <Variant {...props} tooltipMessage={undefined} />;
  };

export const AvailableProductTotalizerCard = paint(
  TotalizerCard,
  Color.GROUP_TOTALIZER_AVAILABLE_BORDER,
  Color.GROUP_TOTALIZER_AVAILABLE_BACKGROUND,
);
export const MissingProductTotalizerCard = leaveTooltipOut(
  paint(
    TotalizerCard,
    Color.GROUP_TOTALIZER_MISSING_BORDER,
    Color.GROUP_TOTALIZER_MISSING_BACKGROUND,
  ),
);
export const AvailableProductSecondLevelTotalizerCard = paint(
  SecondLevelTotalizerCard,
  Color.GROUP_BRAND_AVAILABLE_BORDER,
  Color.WHITE_SOFT,
);
export const MissingProductSecondLevelTotalizerCard = leaveTooltipOut(
  paint(
    SecondLevelTotalizerCard,
    Color.GROUP_BRAND_MISSING_BORDER,
    Color.GROUP_BRAND_MISSING_BACKGROUND,
  ),
);
