import * as texts from '@/ui/typography/TypographyIndex';
import { Section } from './Section';

export function Typography() {
  return (
    <Section title="Typography">
      {Object.entries(texts).map(([name, Text]) => (
        <Text key={name}>{name}</Text>
      ))}
    </Section>
  );
}
