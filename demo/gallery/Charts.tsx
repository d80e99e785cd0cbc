import { BarChart } from '@/ui/components/ComponentsIndex';
import { Sample, SAMPLE_WIDTH } from './Sample';
import { Section } from './Section';

const scores = [
  { x: 'Mar', y: 50 },
  { x: 'Apr', y: 60 },
  { x: 'May', y: 75 },
];

export function Charts() {
  return (
    <Section title="Charts">
      <Sample name="BarChart">
        <BarChart data={scores} width={SAMPLE_WIDTH} />
      </Sample>
    </Section>
  );
}
