import { Text, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useOpenSurvey } from '@/agreements/tasks/useOpenSurvey';
import { Resources } from '@/i18n/Resources';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import type { AlertTag } from '@/sellout/alerts/AlertTag';
import { styles } from '@/sellout/alerts/AlertTags.styles';
import { pickOnePerCategory } from '@/sellout/alerts/pickOnePerCategory';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import { Touchable } from '@/ui/components/Touchable';
import { CheckCircleOutline } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

interface AlertTagsProps {
  tags: AlertTag[];
  pendingTags: AlertTag[];
  onlyOnePerCategory?: boolean;
  /** Shows answered alerts as well, and a button to answer the others. */
  isDetailsMode?: boolean;
  horizontal?: boolean;
}

/** A product's alerts, if the user is checked in at its shop and can answer them. */
export function AlertTags({
  tags,
  pendingTags,
  onlyOnePerCategory = true,
  isDetailsMode = false,
  horizontal = false,
}: AlertTagsProps) {
  const { t } = useTranslation();
  const { trackEvent } = useTriggerAnalytics();
  const openSurvey = useOpenSurvey();
  const { isAtShownPos, setTags, setAlertBottomSheetIsVisible } = useContextProductAlert();

  const pendingIds = new Set(pendingTags.map(({ mirvoId }) => String(mirvoId)));
  const isPending = ({ mirvoId }: AlertTag) => pendingIds.has(String(mirvoId));
  const candidates = onlyOnePerCategory ? pickOnePerCategory(tags, pendingIds) : tags;
  const pending = candidates.filter(isPending);
  const shown = isDetailsMode ? candidates : pending;
  if (!isAtShownPos || shown.length === 0) return null;

  const respond = () => {
    if (pending.length === 1) {
      openSurvey(pending[0].mirvoId);
    } else {
      setTags(pending);
      setAlertBottomSheetIsVisible(true);
    }
    trackEvent(SelloutLogEvents.CLICK_DETAIL_RESPOND_ALERT, {});
  };

  return (
    <>
      <View style={[styles.tags, (isDetailsMode || horizontal) && styles.inRow]}>
        {shown.map((tag) => (
          <View
            key={tag.mirvoId}
            testID={`alert-${tag.title}-${tag.mirvoId}`}
            style={[styles.tag, isPending(tag) ? styles.pendingTag : styles.answeredTag]}
          >
            {isPending(tag) ? (
              tag.icon
            ) : (
              <CheckCircleOutline width={12} height={12} color={Color.UTILITY_GRAY_700} />
            )}
            <Text
              numberOfLines={1}
              style={[styles.text, isPending(tag) ? styles.pendingText : styles.answeredText]}
            >
              {tag.title}
            </Text>
          </View>
        ))}
      </View>
      {isDetailsMode && pending.length > 0 && (
        <Touchable style={styles.respond} onPress={respond}>
          <BodyInvertText color={Color.WHITE}>
            {t(Resources.SMART_TASKS_ALERT_DETAILS_TITLE_BUTTON)}
          </BodyInvertText>
        </Touchable>
      )}
    </>
  );
}
