import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { FaqScreenTestIds } from '@/image_recognition/components/testIds';
import { Styles } from '@/image_recognition/screens/faq/CollapsableCard.styles';
import { Card } from '@/ui/components/cards/Card';
import { CollapsableContainer } from '@/ui/components/CollapsableContainer';
import { ChevronDown, ChevronUp } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface CollapsableCardProps {
  question: string;
  answer: string;
}

export function CollapsableCard({ question, answer }: CollapsableCardProps) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const [expanded, setExpanded] = useState(false);

  return (
    <Card>
      <Pressable
        testID={FaqScreenTestIds.collapsableCardHeader}
        accessibilityRole="button"
        accessibilityState={{ expanded }}
        style={styles.header}
        onPress={() => setExpanded(!expanded)}
      >
        <Text style={styles.question}>{question}</Text>
        {expanded ? (
          <ChevronUp width={16} height={16} color={theme.colors.carefulBlue500} />
        ) : (
          <ChevronDown width={16} height={16} />
        )}
      </Pressable>
      <CollapsableContainer expanded={expanded}>
        <Text style={styles.answer}>{answer}</Text>
      </CollapsableContainer>
    </Card>
  );
}
