import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Touchable } from '@/ui/components/Touchable';
import { Calendar, Handshake, Warning } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyInvertText, BodySmallText } from '@/ui/typography/TypographyIndex';

export type AgreementsSortOption = 'sort' | 'last' | 'pending' | 'active';

const icon = { width: 24, height: 24, color: Color.BLUE_500 };

const options: {
  id: AgreementsSortOption;
  content: ReactNode;
  /** The translation keys of the option's two lines of text. */
  lines: [string, string];
  isEnabled?: boolean;
}[] = [
  {
    id: 'sort',
    content: <BodyInvertText color={Color.BLUE_500}>A - Z</BodyInvertText>,
    lines: [
      Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_BY_NAME,
      Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_BY_NAME_BREAK_LINE,
    ],
    isEnabled: true,
  },
  {
    id: 'last',
    content: <Handshake {...icon} />,
    lines: [
      Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_BY_REGISTERS,
      Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_BY_REGISTERS_BREAK_LINE,
    ],
  },
  {
    id: 'pending',
    content: <Warning {...icon} />,
    lines: [
      Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_BY_PENDING,
      Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_BY_PENDING_BREAK_LINE,
    ],
  },
  {
    id: 'active',
    content: <Calendar {...icon} />,
    lines: [
      Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_BY_CURRENT_DATE,
      Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_BY_CURRENT_DATE_BREAK_LINE,
    ],
  },
];

interface AgreementsSortOptionsProps {
  selected?: AgreementsSortOption;
  onSelect: (option: AgreementsSortOption) => void;
}

export function AgreementsSortOptions({ selected, onSelect }: AgreementsSortOptionsProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  return (
    <View style={styles.options}>
      {options.map(({ id, content, lines, isEnabled = false }) => (
        <View key={id} style={[styles.option, !isEnabled && styles.disabled]}>
          <Touchable
            disabled={!isEnabled}
            accessibilityRole="button"
            accessibilityLabel={lines.map((line) => t(line)).join(' ')}
            accessibilityState={{ selected: id === selected, disabled: !isEnabled }}
            style={[styles.circle, id === selected && styles.selected]}
            onPress={() => onSelect(id)}
          >
            {content}
          </Touchable>
          {lines.map((line) => (
            <BodySmallText key={line} align="center" color={colors.textColor}>
              {t(line)}
            </BodySmallText>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.MEDIUM },
  option: { width: '50%', alignItems: 'center', paddingHorizontal: Spacing.EXTRA_SMALL },
  disabled: { opacity: 0.3 },
  circle: {
    ...ellipse(58),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: Spacing.EXTRA_SMALL,
    borderWidth: 2,
    borderColor: Color.BLUE_500,
  },
  selected: { backgroundColor: Color.BLUE_200 },
});
