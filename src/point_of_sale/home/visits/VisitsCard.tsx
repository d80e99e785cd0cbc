import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { DashboardCard } from '@/point_of_sale/home/cards/DashboardCard';
import { VisitCount } from '@/point_of_sale/home/visits/VisitCount';
import { Styles } from '@/point_of_sale/home/visits/VisitsCard.styles';
import { VisitsChart } from '@/point_of_sale/home/visits/VisitsChart';
import type { VisitInfo } from '@/services/host/contract';
import { CardHeader } from '@/ui/components/cards/CardParts';
import { Touchable } from '@/ui/components/Touchable';
import {
  Calendar,
  Car,
  CheckCircle,
  Clipboard,
  Close,
  NotificationBell,
} from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import {
  CustomText,
  RobotoSmallBoldText,
  SubtitleSmallText,
} from '@/ui/typography/TypographyIndex';

interface VisitsCardProps {
  data: VisitInfo;
  onPress: () => void;
}

/** How many of the month's visits to the shop are done, and how many are still to come. */
export function VisitsCard({ data, onPress }: VisitsCardProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { label, goal, finished, pending, toBeScheduled, scheduled, notFinished } = data;
  const [green, blue, yellow] = [styles.green.color, styles.blue.color, styles.yellow.color];
  const text = styles.text.color;
  const choose = (count: number, one: string, many: string) => t(count > 1 ? many : one);

  return (
    <View testID="visits-card">
      <View style={styles.section}>
        <Car width={20} height={20} color={Color.BLACK_700} />
        <SubtitleSmallText color={Color.BLACK_700}>{t(Resources.VISIT_GOALS)}</SubtitleSmallText>
      </View>
      <Touchable
        debounceMs={1000}
        testID="visits-touchable"
        accessibilityRole="button"
        onPress={onPress}
      >
        <DashboardCard>
          <CardHeader style={styles.header}>
            <CustomText style={styles.title}>{t(Resources.VISITS)}</CustomText>
            <View style={styles.chip}>
              <RobotoSmallBoldText color={Color.BLUE_800}>{label}</RobotoSmallBoldText>
            </View>
          </CardHeader>
          <View style={styles.body}>
            <View style={styles.chart}>
              <VisitsChart
                data={[
                  { x: 1, y: finished },
                  { x: 2, y: pending },
                  { x: 3, y: toBeScheduled },
                ]}
                goal={goal}
                colorScale={[green, blue, yellow]}
              />
            </View>
            <View testID="visits-card-body" style={styles.legend}>
              <VisitCount
                icon={<CheckCircle width={24} height={24} color={green} />}
                count={finished}
                label={choose(
                  finished,
                  Resources.VISIT_GOAL_LABEL_VISITED,
                  Resources.VISIT_GOAL_LABEL_VISITED_PLURAL,
                )}
                color={text}
              />
              <VisitCount
                icon={<NotificationBell width={24} height={24} color={blue} />}
                count={pending}
                label={choose(
                  pending,
                  Resources.VISIT_GOAL_LABEL_PENDING,
                  Resources.VISIT_GOAL_LABEL_PENDING_PLURAL,
                )}
                color={text}
              />
              <VisitCount
                icon={<Clipboard width={24} height={24} color={yellow} />}
                count={toBeScheduled}
                label={t(Resources.VISIT_GOAL_LABEL_TO_SCHEDULE)}
                color={text}
              />
            </View>
          </View>
          <View style={styles.footer}>
            <VisitCount
              testID="visits-card-footer"
              icon={<Calendar width={20} height={20} color={Color.BLACK_700} />}
              count={scheduled}
              label={choose(
                scheduled,
                Resources.VISIT_GOAL_LABEL_TO_SCHEDULED,
                Resources.VISIT_GOAL_LABEL_TO_SCHEDULED_PLURAL,
              )}
              color={Color.BLACK_700}
            />
            <VisitCount
              testID="visits-not-finished"
              icon={<Close width={20} height={20} color={Color.BLACK_700} />}
              count={notFinished}
              label={choose(
                notFinished,
                Resources.VISIT_GOAL_LABEL_NOT_VISITED,
                Resources.VISIT_GOAL_LABEL_NOT_VISITED_PLURAL,
              )}
              color={Color.BLACK_700}
            />
          </View>
        </DashboardCard>
      </Touchable>
    </View>
  );
}
