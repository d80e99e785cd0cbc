import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TextInput } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/image_recognition/results/filters/NameInput.styles';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { useLatest } from '@/ui/hooks/useLatest';
import { Close, Search } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface NameInputProps {
  currentValue: string;
  disabled?: boolean;
  onFocus: () => void;
  /** Called when the typing pauses. */
  onChanges: (text: string) => void;
  /** Called at once when the promoter clears the field. */
  onReset: () => void;
}

/** The search field. A new `currentValue` replaces the text, except when it was typed here. */
export function NameInput({
  currentValue,
  disabled = false,
  onFocus,
  onChanges,
  onReset,
}: NameInputProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const [text, setText] = useState(currentValue);
  const [handedOn, setHandedOn] = useState(currentValue);
  const [followed, setFollowed] = useState(currentValue);
  if (currentValue !== followed) {
    setFollowed(currentValue);
    if (currentValue !== handedOn) {
      setHandedOn(currentValue);
      setText(currentValue);
    }
  }

  const latestText = useLatest(text);
  const handOnLater = useDebounce((typed: string) => {
    // The text has changed since, so this one is outdated.
    if (typed !== latestText.current) return;
    setHandedOn(typed);
    onChanges(typed);
  });

  const color = disabled ? Color.BLACK_200 : Color.BLACK_500;
  const placeholder = t(Resources.RI_INPUT_PLACEHOLDER_SEARCH_PRODUCT);
  return (
    <Row align="center" style={styles.box}>
      <Search width={24} height={24} color={color} />
      <TextInput
        testID="result-name-input"
        accessibilityLabel={placeholder}
        value={text}
        editable={!disabled}
        placeholder={placeholder}
        placeholderTextColor={color}
        autoCorrect={false}
        returnKeyType="search"
        style={[styles.field, disabled && styles.disabled]}
        onFocus={onFocus}
        onChangeText={(typed) => {
          setText(typed);
          handOnLater(typed);
        }}
      />
      {text !== '' && (
        <Touchable
          testID="result-name-input-clear"
          accessibilityRole="button"
          accessibilityLabel={t(Resources.POS_LIST_FILTER_CLEAR)}
          disabled={disabled}
          hitSlop={Spacing.REGULAR}
          onPress={() => {
            setText('');
            setHandedOn('');
            onReset();
          }}
        >
          <Close width={24} height={24} color={color} />
        </Touchable>
      )}
    </Row>
  );
}
