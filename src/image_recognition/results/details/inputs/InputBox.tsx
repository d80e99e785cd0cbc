import { useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { useFormState } from 'react-hook-form';
import { AccessibilityInfo, StyleSheet, type TextInputProps } from 'react-native';
import { InputLock } from '@/image_recognition/results/details/inputs/InputLock';
import { Row } from '@/ui/components/Row';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { noOutline } from '@/ui/theme/noOutline';
import { Spacing } from '@/ui/theme/Spacing';
import { size } from '@/ui/theme/StylesFactory';
import { BodySmallText } from '@/ui/typography/TypographyIndex';
import { styles as typography } from '@/ui/typography/styles';

export interface InputMessages {
  readonly?: boolean;
  /** What is wrong with the value. */
  errorText?: string;
  /** Explains why a value is missing. */
  warningText?: string;
  /** A control beside the box. */
  aside?: ReactNode;
}

type BoxProps = Pick<
  TextInputProps,
  | 'style'
  | 'editable'
  | 'allowFontScaling'
  | 'selectTextOnFocus'
  | 'placeholderTextColor'
  | 'onFocus'
  | 'onBlur'
>;

interface InputBoxProps extends InputMessages {
  onBlur: () => void;
  /** Draws the input with the box's props. */
  children: (box: BoxProps) => ReactElement;
}

/** The frame of the form's inputs, with messages below. */
export function InputBox({
  readonly = false,
  errorText,
  warningText,
  aside,
  onBlur,
  children,
}: InputBoxProps) {
  const [isFocused, setIsFocused] = useState(false);
  const error = readonly ? undefined : errorText;
  const { submitCount } = useFormState();
  // The error is spoken at each press on "Save", too: nothing else tells a listener why the form
  // stays open.
  useEffect(() => {
    if (error) AccessibilityInfo.announceForAccessibility(error);
  }, [error, submitCount]);

  return (
    <>
      <Row align="center" style={{ gap: Spacing.SMALL }}>
        <InputLock editable={!readonly}>
          {children({
            editable: !readonly,
            // Larger digits wouldn't fit into the box.
            allowFontScaling: false,
            // What is typed replaces the number, wherever the finger has put the cursor.
            selectTextOnFocus: true,
            placeholderTextColor: readonly ? Color.BLACK_200 : Color.BLACK_400,
            style: [
              styles.box,
              !!warningText && styles.warning,
              !!errorText && styles.error,
              isFocused && styles.focused,
              readonly && styles.readonly,
            ],
            onFocus: () => setIsFocused(true),
            onBlur: () => {
              setIsFocused(false);
              onBlur();
            },
          })}
        </InputLock>
        {aside}
      </Row>
      {!!error && (
        <>
          <VGap xsmall />
          <BodySmallText color={Color.RED_700}>{error}</BodySmallText>
        </>
      )}
      {!readonly && !!warningText && (
        <>
          <VGap xsmall />
          <BodySmallText color={Color.YELLOW_800}>{warningText}</BodySmallText>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    ...size(120, 40),
    ...typography.bodyText,
    // On Android, a line height would move the text away from the middle.
    lineHeight: undefined,
    paddingVertical: 0,
    paddingHorizontal: Spacing.SMALL,
    // The border already shows the focus.
    ...noOutline,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Color.BLACK_200,
    backgroundColor: Color.BLACK_75,
    color: Color.BLACK_900,
  },
  warning: { borderColor: Color.YELLOW_700, backgroundColor: Color.YELLOW_100 },
  error: { borderColor: Color.RED_700, backgroundColor: Color.RED_100 },
  focused: { borderColor: Color.BLUE_700, backgroundColor: Color.WHITE },
  readonly: {
    borderColor: Color.BLACK_200,
    backgroundColor: Color.BLACK_75,
    color: Color.BLACK_200,
  },
});
