import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Dot } from '@/ui/components/Dot';
import { Row } from '@/ui/components/Row';
import { Styles } from '@/ui/filter/FilterGroup.styles';
import { FilterList, type FilterListProps } from '@/ui/filter/FilterList';
import { useFollowingState } from '@/ui/hooks/useFollowingState';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface FilterGroupProps extends Omit<FilterListProps, 'data'> {
  title: string;
  /** Without options the group draws nothing. */
  data?: FilterListProps['data'];
  /** Marks the title while any option is chosen. */
  showNotification?: boolean;
  /** Replaces the title's style. */
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function FilterGroup({
  title,
  data,
  showNotification = true,
  titleStyle,
  onChange,
  style,
  ...listProps
}: FilterGroupProps) {
  const styles = useStyles(Styles);
  // The mark changes at once, even if the caller passes on the new list later.
  const [latestOptions, setLatestOptions] = useFollowingState(data);
  if (!data?.length) return null;

  return (
    <View style={[styles.container, style]}>
      <Row align="center" style={styles.header}>
        {titleStyle ? (
          <Text style={[styles.title, titleStyle]}>{title}</Text>
        ) : (
          <BodyText style={styles.title}>{title}</BodyText>
        )}
        {showNotification && latestOptions?.some(({ focused }) => focused) && (
          <Dot style={styles.dot} />
        )}
      </Row>
      <FilterList
        // A list of another length starts again with its first few options.
        key={data.length}
        {...listProps}
        data={data}
        onChange={(options, isAnyFocused) => {
          setLatestOptions(options);
          onChange(options, isAnyFocused);
        }}
      />
    </View>
  );
}
