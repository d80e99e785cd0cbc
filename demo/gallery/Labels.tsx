import {
  AnimatedChevronIcon,
  CardTitleLabel,
  Chip,
  Dot,
  HeaderLeftIcon,
  LastStoreUpdateHeader,
  PageIndicators,
  ProgressBar,
  Stripe,
} from '@/ui/components/ComponentsIndex';
import { Color } from '@/ui/theme/Color';
import { Sample, sideBySide } from './Sample';
import { Section } from './Section';

const CHIP_COLORS = ['info', 'success', 'warning', 'danger', 'disabled'] as const;

export function Labels() {
  return (
    <Section title="Labels and marks">
      <Sample name="Chip" style={sideBySide}>
        {CHIP_COLORS.map((color) => (
          <Chip key={color} color={color}>
            {color}
          </Chip>
        ))}
      </Sample>
      <Sample name="LastStoreUpdateHeader">
        <LastStoreUpdateHeader title="Mercado Azul" date="12 May 2025, 09:30" />
      </Sample>
      <Sample name="CardTitleLabel">
        <CardTitleLabel title="82" label="points" />
      </Sample>
      <Sample name="ProgressBar">
        <ProgressBar value={0} />
        <ProgressBar value={45} />
        <ProgressBar value={100} color={Color.GREEN_500} />
      </Sample>
      <Sample name="PageIndicators">
        <PageIndicators numPages={4} currentPage={1} />
      </Sample>
      <Sample name="Dot" style={sideBySide}>
        <Dot />
        <Dot size={16} color={Color.RED_500} />
      </Sample>
      <Sample name="Stripe" style={[sideBySide, { height: 40 }]}>
        <Stripe color={Color.GREEN_500} />
        <Stripe color={Color.RED_500} />
      </Sample>
      <Sample name="HeaderLeftIcon" style={sideBySide}>
        <HeaderLeftIcon onPress={() => {}} />
      </Sample>
      <Sample name="AnimatedChevronIcon" style={sideBySide}>
        <AnimatedChevronIcon />
        <AnimatedChevronIcon isOpen />
      </Sample>
    </Section>
  );
}
