import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/fields/FieldFrame.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

/** The properties that all form fields share. */
export interface FieldProps {
  label?: string;
  required?: boolean;
  placeholder?: string;
  value?: string;
  disabled?: boolean;
  /** A text under the box. */
  hintText?: string;
  helpIcon?: boolean;
  onHelpPress?: () => void;
  /** Without this text, screen readers read the label. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

interface FieldFrameProps extends Pick<FieldProps, 'label' | 'required' | 'hintText' | 'style'> {
  /** Drawn after the label. */
  help?: ReactNode;
  /** Without this value, there is a row only if there is a label. */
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
