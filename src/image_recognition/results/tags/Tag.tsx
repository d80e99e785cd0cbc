import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Styles } from '@/image_recognition/results/tags/Tag.styles';
import { getIconSize, getTextSize, type TagSize } from '@/image_recognition/results/tags/tagSizes';
import type { IconProps } from '@/ui/icons/IconProps';
import { useStyles } from '@/ui/theme/useStyles';

export interface TagProps {
  Icon?: ReactElement<IconProps>;
  children?: ReactNode;
  color?: 'info' | 'success' | 'warning' | 'danger';
  type?: 'status' | 'info';
  size?: TagSize;
  shape?: 'default' | 'flat' | 'round';
  /** Greys the tag out; an info tag only greys its text. */
  disabled?: boolean;
}

/** A small coloured label. */
export function Tag({
  Icon,
  children,
  color = 'info',
  type = 'status',
  size = 'medium',
  shape = 'default',
  disabled = false,
}: TagProps) {
  const styles = useStyles(Styles);
  const { color: ownColor, ...box } = styles[`${color}_${type}`];
  const { color: disabledColor, ...disabledBox } = styles.disabled;
  const foreground = disabled ? disabledColor : ownColor;

  return (
    <View
      style={[
        styles.container,
        box,
        styles[size],
        styles[shape],
        disabled && type === 'status' && disabledBox,
      ]}
    >
      {Icon && (
        <View style={styles.iconMargin}>
          {cloneElement(Icon, { color: foreground, ...getIconSize(size) })}
        </View>
      )}
      <Text
        style={[
          styles.text,
          (Icon || type === 'info' || disabled) && styles.bold,
          { color: foreground, fontSize: getTextSize(size) },
        ]}
      >
        {children}
      </Text>
    </View>
  );
}
