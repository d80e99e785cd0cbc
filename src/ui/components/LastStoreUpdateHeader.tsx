import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { Styles } from '@/ui/components/LastStoreUpdateHeader.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface LastStoreUpdateHeaderProps {
  title: string;
  /** The date as text, ready to show. */
  date: string;
  /** An icon before the title. */
  IconComponent?: ReactElement;
  style?: StyleProp<ViewStyle>;
  /** Replaces the title's style. */
  titleStyle?: StyleProp<TextStyle>;
  showLastUpdate?: boolean;
  titleNumberOfLines?: number;
  lastUpdateLabelStyle?: StyleProp<TextStyle>;
}

/** A screen's title above the date of the last connection. */
export function LastStoreUpdateHeader({
  title,
  date,
  IconComponent,
  style,
  titleStyle,
  showLastUpdate = true,
  titleNumberOfLines = 2,
  lastUpdateLabelStyle,
}: LastStoreUpdateHeaderProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={style}>
      <View style={styles.titleView}>
        {IconComponent}
        <Text
          testID="last-store-update-header-title"
          numberOfLines={titleNumberOfLines}
          style={[styles.titleWidth, titleStyle ?? styles.title]}
        >
          {title}
        </Text>
      </View>
      {showLastUpdate && (
        <Text style={[styles.lastUpdate, lastUpdateLabelStyle]}>
          {`${withColon(t(Resources.LAST_CONNECTION))} ${date}`}
        </Text>
      )}
    </View>
  );
}
