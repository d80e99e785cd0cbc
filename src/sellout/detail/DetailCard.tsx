import { useState, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { styles } from '@/sellout/detail/detail.styles';
import { Card } from '@/ui/components/cards/Card';
import { CardAccordion } from '@/ui/components/cards/CardAccordion';

interface DetailCardProps {
  label: string;
  children: ReactNode;
  testID?: string;
}

/** A card that opens and closes with a press anywhere on it. */
export function DetailCard({ label, children, testID }: DetailCardProps) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Card style={styles.card}>
      <Pressable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
      >
        <CardAccordion variant="header" label={label} isOpen={isOpen}>
          <View style={styles.cardBody}>{children}</View>
        </CardAccordion>
      </Pressable>
    </Card>
  );
}
