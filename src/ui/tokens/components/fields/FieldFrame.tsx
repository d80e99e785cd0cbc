import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/fields/FieldFrame.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

/** What all fields with a box have in common. */
export interface FieldProps {
  label?: string;
  required?: boolean;
  placeholder?: string;
  value?: string;
  disabled?: boolean;
  /** Stands under the box. */
  hintText?: string;
  helpIcon?: boolean;
  onHelpPress?: () => void;
  /** The label when absent. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

interface FieldFrameProps extends Pick<FieldProps, 'label' | 'required' | 'hintText' | 'style'> {
  /** Stands behind the label. */
  help?: ReactNode;
  /** With a label only, when absent. */
  hasLabelRow?: boolean;
  children: ReactNode;
}

/** The label above a field's box and the hint under it. */
export function FieldFrame({
  label,
  required = false,
  hintText,
  help,
  hasLabelRow = !!label,
  children,
  style,
}: FieldFrameProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={[styles.column, style]}>
      {hasLabelRow && (
        <View style={styles.labelRow}>
          {!!label && <Text style={styles.label}>{label}</Text>}
          {required && <Text style={styles.asterisk}>*</Text>}
          {help}
        </View>
      )}
      {children}
      {!!hintText && <Text style={styles.hint}>{hintText}</Text>}
    </View>
  );
}
