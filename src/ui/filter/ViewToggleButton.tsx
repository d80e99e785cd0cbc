import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { coverTouches } from '@/services/coverTouches';
import { Styles } from '@/ui/components/FilterChip.styles';
import { Touchable } from '@/ui/components/Touchable';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface ViewToggleButtonProps {
  onPress: (isExpanded: boolean) => void;
}

/** Switches between "View more" and "View less". Looks like a focused filter chip. */
export function ViewToggleButton({ onPress }: ViewToggleButtonProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = new Styles(theme).get(true);
  const [isExpanded, setIsExpanded] = useState(false);

  return (
    <Touchable
      style={styles.chip}
      onPress={() => {
        onPress(!isExpanded);
        setIsExpanded(!isExpanded);
        // An option takes the place of this button.
        coverTouches();
      }}
    >
      <BodyText style={styles.text}>
        {t(isExpanded ? Resources.VIEW_LESS : Resources.VIEW_MORE)}
      </BodyText>
    </Touchable>
  );
}
