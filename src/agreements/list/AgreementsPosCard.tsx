import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Animated, { Easing } from 'react-native-reanimated';
import type { PosWithAgreements } from '@/agreements/api/agreementRecords';
import { AgreementsDivider } from '@/agreements/components/AgreementsDivider';
import { AgreementRow } from '@/agreements/list/AgreementRow';
import { Styles } from '@/agreements/list/AgreementsPosCard.styles';
import type { SelectedAgreement } from '@/agreements/list/SelectedAgreement';
import { useAgreementCardState } from '@/agreements/list/useAgreementCardState';
import { Resources } from '@/i18n/Resources';
import { Touchable } from '@/ui/components/Touchable';
import { useIconRotation } from '@/ui/components/useIconRotation';
import { ChevronDown, Handshake } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyLargeText, BodyText } from '@/ui/typography/TypographyIndex';

interface AgreementsPosCardProps {
  pos: PosWithAgreements;
  onAgreementPress: (agreement: SelectedAgreement) => void;
}

const TURN = { duration: 200, easing: Easing.linear };

/** A point of sale that unfolds into its agreements. */
export function AgreementsPosCard({
  pos: { pdvId, pdvName, agreements },
  onAgreementPress,
}: AgreementsPosCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const styles = useStyles(Styles);
  const { isExpanded, toggle, checkedInPosId } = useAgreementCardState();
  const rotation = useIconRotation(isExpanded, TURN);

  return (
    <View style={styles.card}>
      <Touchable accessibilityState={{ expanded: isExpanded }} style={styles.head} onPress={toggle}>
        <BodyLargeText color={colors.textColor} style={styles.name}>
          {pdvName}
        </BodyLargeText>
        <Animated.View style={rotation}>
          <ChevronDown width={24} height={24} color={colors.corporateBlack600} />
        </Animated.View>
      </Touchable>
      <View style={styles.count}>
        <Handshake width={20} height={20} color={colors.corporateBlack600} />
        <BodyText color={colors.textColor} style={styles.countText}>
          <BodyText style={styles.bold}>{agreements.length}</BodyText>
          {` ${t(Resources.COMMERCIAL_AGREEMENTS_REGISTERED)}`}
        </BodyText>
      </View>
      {isExpanded && (
        <View testID="expanded-item-container" style={styles.agreements}>
          {agreements.map((agreement, position) => (
            <Fragment key={agreement.id}>
              {position > 0 && <AgreementsDivider />}
              <AgreementRow
                agreement={agreement}
                isCheckedIn={checkedInPosId === pdvId}
                onPress={() => onAgreementPress({ ...agreement, posId: pdvId })}
              />
            </Fragment>
          ))}
        </View>
      )}
    </View>
  );
}
