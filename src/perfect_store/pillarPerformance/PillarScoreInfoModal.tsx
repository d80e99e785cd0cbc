import { useTranslation } from 'react-i18next';
import { ScrollView, Text } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { TitledModal } from '@/perfect_store/components/TitledModal';
import { Styles } from '@/perfect_store/pillarPerformance/pillarPerformance.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface PillarScoreInfoModalProps {
  isVisible: boolean;
  /** The points are given for the whole group. */
  isCompound: boolean;
  onClose: () => void;
}

export function PillarScoreInfoModal({
  isVisible,
  isCompound,
  onClose,
}: PillarScoreInfoModalProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { title, description } = isCompound ? groupScore : individualScore;
  return (
    <TitledModal
      title={t(Resources.PERFECT_STORE_PILLAR_PERFORMANCE_SCORE_INFORMATION)}
      isVisible={isVisible}
      onClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.scoreInfo}>
        <Text style={styles.scoreInfoTitle}>{t(title)}</Text>
        <Text style={styles.scoreInfoText}>{t(description)}</Text>
      </ScrollView>
    </TitledModal>
  );
}

const groupScore = {
  title: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_GROUP_SCORE,
  description: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_GROUP_SCORE_DESCRIPTION,
};
const individualScore = {
  title: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_INDIVIDUAL_SCORE,
  description: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_INDIVIDUAL_SCORE_DESCRIPTION,
};
