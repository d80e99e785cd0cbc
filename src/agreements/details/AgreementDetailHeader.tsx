import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Agreement, AgreementDetail } from '@/agreements/api/agreementRecords';
import { AgreementDates } from '@/agreements/components/AgreementDates';
import { LabelledText } from '@/agreements/components/LabelledText';
import { styles } from '@/agreements/details/details.styles';
import { Resources } from '@/i18n/Resources';
import { useTheme } from '@/ui/theme/useTheme';
import { Headline6Text } from '@/ui/typography/TypographyIndex';

interface AgreementDetailHeaderProps {
  agreement: Agreement;
  detail: AgreementDetail;
}

export function AgreementDetailHeader({ agreement, detail }: AgreementDetailHeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const contacts = [
    [Resources.COMMERCIAL_AGREEMENTS_DETAIL_CONTACT, detail.contact_name],
    [Resources.COMMERCIAL_AGREEMENTS_DETAIL_EMAIL, detail.contact_email],
    [Resources.COMMERCIAL_AGREEMENTS_DETAIL_PHONE, detail.contact_phone],
  ];
  return (
    <View style={styles.header}>
      <Headline6Text color={colors.textColor}>
        {`${agreement.id} - ${agreement.campaign_name}`}
      </Headline6Text>
      <LabelledText
        label={t(Resources.COMMERCIAL_AGREEMENTS_TYPE_LABEL)}
        text={agreement.type_agreement}
      />
      <AgreementDates {...agreement} />
      {contacts
        .filter(([, text]) => text)
        .map(([label, text]) => (
          <LabelledText key={label} label={t(label)} text={text} />
        ))}
    </View>
  );
}
