import { View } from 'react-native';
import * as texts from '@/ui/typography/TypographyIndex';
import { breakName } from './breakName';
import { Section } from './Section';

export function Typography() {
  return (
    <Section title="Typography">
      {Object.entries(texts).map(([name, Text]) => (
        <View key={name} style={{ maxWidth: '100%' }}>
          <Text>{breakName(name)}</Text>
        </View>
      ))}
    </Section>
  );
}
