import type { ReactElement, ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Styles } from '@/ui/components/results/Result.styles';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

export type ResultStatus = 'default' | 'info' | 'error' | 'success' | 'waiting' | 'warning';

export interface ResultProps {
  title?: ReactNode;
  description?: ReactNode;
  /** Lets the result fill its parent. */
  fullpage?: boolean;
  /** Decides the circle's colour. */
  status?: ResultStatus;
  style?: {
    container?: StyleProp<ViewStyle>;
    circle?: StyleProp<ViewStyle>;
    title?: { color?: string };
    description?: { color?: string };
  };
  Icon?: ReactElement;
}

/** The result of an action: an icon in a coloured circle above a title and a description. */
export function Result({
  title,
  description,
  fullpage = false,
  status = 'default',
  style = {},
  Icon = (
    <PerfectStoreStar width={48} height={48} colors={{ star: Color.WHITE, body: Color.WHITE }} />
  ),
}: ResultProps) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const { textColor } = theme.colors;

  return (
    <View testID="result" style={[styles.container, style.container, fullpage && styles.full]}>
      <View testID="result-icon" style={[styles.circle, styles[status], style.circle]}>
        {Icon}
      </View>
      {title && (
        <SubtitleSmallText align="center" color={style.title?.color ?? textColor}>
          {title}
        </SubtitleSmallText>
      )}
      <BodyText align="center" color={style.description?.color ?? textColor}>
        {description}
      </BodyText>
    </View>
  );
}

const createVariant = (status: ResultStatus) =>
  function ResultVariant(props: Omit<ResultProps, 'status'>) {
    return <Result {...props} status={status} />;
  };

export const DefaultResult = createVariant('default');
export const ErrorResult = createVariant('error');
export const InfoResult = createVariant('info');
export const SuccessResult = createVariant('success');
export const WaitingResult = createVariant('waiting');
export const WarningResult = createVariant('warning');
