import { BarChart, PieChart } from '@/ui/components/ComponentsIndex';
import { Headline4Text } from '@/ui/typography/TypographyIndex';
import { Color } from '@/ui/theme/Color';
import { Sample, SAMPLE_WIDTH, sideBySide } from './Sample';
import { Section } from './Section';

const scores = [
  { x: 'Mar', y: 50 },
  { x: 'Apr', y: 60 },
  { x: 'May', y: 75 },
];

const visits = [
  { x: 'visited', y: 8 },
  { x: 'pending', y: 4 },
  { x: 'to schedule', y: 3 },
];

export function Charts() {
  return (
    <Section title="Charts">
      <Sample name="BarChart">
        <BarChart data={scores} width={SAMPLE_WIDTH} />
      </Sample>
      <Sample name="PieChart" style={sideBySide}>
        {[visits, [], visits.slice(0, 1)].map((data, position) => (
          <PieChart
            key={position}
            data={data}
            colorScale={[Color.GREEN_500, Color.BLUE_600, Color.YELLOW_400]}
            width={88}
            centerLabelComponent={<Headline4Text>{data.length}</Headline4Text>}
          />
        ))}
      </Sample>
    </Section>
  );
}
