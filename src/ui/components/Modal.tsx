import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type GestureResponderEvent } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { ModalSecondaryButton, PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Mask } from '@/ui/components/Mask';
import { Styles } from '@/ui/components/Modal.styles';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { useTouchCover } from '@/ui/hooks/useTouchCover';
import { useFollowingState } from '@/ui/hooks/useFollowingState';
import { Close } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

export interface ModalAction {
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

interface ModalProps {
  title?: string;
  /** After the user has closed the modal, it opens again when this turns false and then true. */
  visible: boolean;
  children?: ReactNode;
  hideClose?: boolean;
  /** The first action is drawn as the main button. The actions don't close the modal. */
  actions?: ModalAction[];
  closeOnMaskPress?: boolean;
  /** Gets false when the user has closed the modal. Only the close button passes on its event. */
  onPress?: (visible: boolean, event?: GestureResponderEvent) => void;
}

/** A dialog over its dimmed parent. */
export function Modal({
  title,
  visible,
  children,
  hideClose = false,
  actions = [],
  closeOnMaskPress = false,
  onPress,
}: ModalProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const [isShown, setIsShown] = useFollowingState(visible);
  useTouchCover(isShown);

  return (
    <View testID="modal-wrapper" style={[styles.wrapper, !isShown && styles.hide]}>
      <Mask
        visible={visible}
        allowClose={closeOnMaskPress}
        onPress={() => {
          setIsShown(false);
          onPress?.(false);
        }}
      />
      <View style={styles.container}>
        {(title || !hideClose) && (
          <View testID="modal-header" style={styles.header}>
            <Row align="center" justify={title ? 'space-between' : 'flex-end'}>
              {title && (
                <View style={styles.title}>
                  <SubtitleSmallText color={theme.colors.modalTextColor}>{title}</SubtitleSmallText>
                </View>
              )}
              {!hideClose && (
                <Touchable
                  testID="modal-close-button"
                  accessibilityLabel={t(Resources.CANCEL)}
                  onPress={(event) => {
                    setIsShown(false);
                    onPress?.(false, event);
                  }}
                >
                  <Close color={theme.colors.modalIconColor} />
                </Touchable>
              )}
            </Row>
          </View>
        )}
        <View style={styles.body}>{children}</View>
        {actions.length > 0 && (
          <View testID="modal-action-footer" style={styles.footer}>
            {actions.map(({ label, onPress: act, disabled }, position) => {
              const Button = position === 0 ? PrimaryButton : ModalSecondaryButton;
              return (
                <View
                  key={`${label}${position}`}
                  style={[styles.action, position === 0 && styles.actionFirst]}
                >
                  <Button block disabled={disabled} onPress={act}>
                    {label}
                  </Button>
                </View>
              );
            })}
          </View>
        )}
      </View>
    </View>
  );
}
