import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { Agreement } from '@/agreements/api/agreementRecords';
import { AgreementDates } from '@/agreements/components/AgreementDates';
import { LabelledText } from '@/agreements/components/LabelledText';
import { Resources } from '@/i18n/Resources';
import { NativeNavigation } from '@/services/host/hostModules';
import { Touchable } from '@/ui/components/Touchable';
import { InfoCircleOutline } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyLargeText } from '@/ui/typography/TypographyIndex';

interface AgreementRowProps {
  agreement: Agreement;
  /** Whether the user is checked in at the agreement's point of sale. */
  isCheckedIn: boolean;
  onPress: () => void;
}

export function AgreementRow({ agreement, isCheckedIn, onPress }: AgreementRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const { id, campaign_name, type_agreement } = agreement;
  return (
    <View testID={`item-agreement-${id}`} style={styles.row}>
      <Touchable style={styles.head} onPress={onPress}>
        <BodyLargeText color={colors.textColor} style={styles.name}>
          {campaign_name}
        </BodyLargeText>
        <InfoCircleOutline width={20} height={20} color={Color.BLUE_500} />
      </Touchable>
      <LabelledText
        testID="agreement-label"
        label={t(Resources.COMMERCIAL_AGREEMENTS_TYPE_LABEL)}
        text={type_agreement}
      />
      <AgreementDates {...agreement} />
      {isCheckedIn && (
        <Touchable
          style={styles.audit}
          onPress={() => NativeNavigation.navigationToTaskGroup(campaign_name)}
        >
          <BodyLargeText style={styles.link}>
            {t(Resources.COMMERCIAL_AGREEMENTS_AUDIT_ACTION)}
          </BodyLargeText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: Spacing.EXTRA_SMALL },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL, minHeight: 32 },
  name: { flex: 1, fontFamily: ThemeFonts.OPEN_SANS_BOLD },
  audit: { alignSelf: 'flex-start', paddingVertical: Spacing.TINY },
  link: { color: Color.BLUE_500, textDecorationLine: 'underline' },
});
