import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ActionButton } from '@/image_recognition/components/whatsNew/ActionButton';
import { CloseButton } from '@/image_recognition/components/whatsNew/CloseButton';
import { DontShowItAgain } from '@/image_recognition/components/whatsNew/DontShowItAgain';
import { useWhatsNew } from '@/image_recognition/components/whatsNew/useWhatsNew';
import { WhatsNewBadge } from '@/image_recognition/components/whatsNew/WhatsNewBadge';
import type { WhatsNewKey } from '@/image_recognition/components/whatsNew/WhatsNewKey';
import { Styles } from '@/image_recognition/components/whatsNew/WhatsNewModal.styles';
import { WhatsNewModalTestIds } from '@/image_recognition/components/whatsNew/WhatsNewModalTestIds';
import { WhatsNewModalType } from '@/image_recognition/components/whatsNew/WhatsNewModalType';
import { Mask } from '@/ui/components/Mask';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { Row } from '@/ui/components/Row';
import { Close } from '@/ui/icons/IconsIndex';
import { useTheme } from '@/ui/theme/useTheme';

export interface WhatsNewModalProps {
  modalKey: WhatsNewKey;
  type: WhatsNewModalType;
  /** The number of days on which a daily announcement is shown. */
  maxShowCount?: number;
  children: ReactNode;
  showBadge?: boolean;
  badgeText?: string;
  /** Has an effect on daily announcements only. */
  dontShowAgainVisible?: boolean;
  dontShowAgainLabel?: string;
  actionButtonTitle?: string;
  onActionPress?: () => void;
  onDismiss?: () => void;
}

/** An announcement that decides by itself whether it is shown. */
export function WhatsNewModal({
  modalKey,
  type,
  maxShowCount = 1,
  children,
  showBadge = true,
  badgeText,
  dontShowAgainVisible = true,
  dontShowAgainLabel,
  actionButtonTitle,
  onActionPress,
  onDismiss,
}: WhatsNewModalProps) {
  const { theme } = useTheme();
  const { width } = useWindowDimensions();
  const styles = new Styles(theme).get(width);
  const announcement = useWhatsNew(modalKey, type, maxShowCount);
  if (!announcement.shouldShow) return null;

  const leave = (tellOwner?: () => void) => () => {
    announcement.dismiss();
    tellOwner?.();
  };
  return (
    <ModalWindow
      transparent
      visible
      animationType="fade"
      supportedOrientations={['portrait', 'landscape']}
      testID={WhatsNewModalTestIds.modal}
      onRequestClose={leave(onDismiss)}
    >
      <View style={styles.window}>
        <Mask visible color={theme.colors.extraBlack} opacity={0.8} />
        <Animated.View
          style={[styles.container, announcement.landscapeStyle, announcement.animatedStyle]}
        >
          <ScrollView style={styles.scroll} bounces={false}>
            <View style={styles.card}>
              <Row align="center" style={styles.header}>
                {showBadge && <WhatsNewBadge text={badgeText} />}
                <View style={styles.closeButton}>
                  <CloseButton onPress={leave(onDismiss)}>
                    <Close width={24} height={24} color={theme.colors.modalIconColor} />
                  </CloseButton>
                </View>
              </Row>
              <View style={styles.body}>{children}</View>
              <View style={styles.footer}>
                {dontShowAgainVisible && type === WhatsNewModalType.DAILY && (
                  <DontShowItAgain
                    checked={announcement.dontShowAgain}
                    onToggle={announcement.toggleDontShowAgain}
                    label={dontShowAgainLabel}
                  />
                )}
                <ActionButton title={actionButtonTitle} onPress={leave(onActionPress)} />
              </View>
            </View>
          </ScrollView>
        </Animated.View>
      </View>
    </ModalWindow>
  );
}
