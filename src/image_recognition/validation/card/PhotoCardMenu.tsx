import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { ConfirmationDialogWrapper } from '@/image_recognition/components/dialogs/ConfirmationDialogWrapper';
import { PhotoValidationScreenTestIds as TestIds } from '@/image_recognition/components/testIds';
import { FreezerDeletionText } from '@/image_recognition/validation/card/FreezerDeletionText';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { Touchable } from '@/ui/components/Touchable';
import { useBubblePlace } from '@/ui/components/useBubblePlace';
import { EllipsisVerticalIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';
import { BodyText } from '@/ui/typography/TypographyIndex';

export interface PhotoCardMenuProps {
  /** Makes the test ids of this card's controls unique. */
  moduleId: string;
  /** The module's title, which names the button for screen readers. */
  title: string;
  canEdit?: boolean;
  canDelete?: boolean;
  /** How many photos the module's chest freezer has. */
  groupPhotos?: number;
  onEdit: () => void;
  onDelete: () => void;
  /** Asks the service for the verdict; absent if that makes no sense now. */
  onRefreshValidation?: () => void;
}

type Action = 'edit' | 'delete' | 'delete-all';

const questions: Record<Action, string> = {
  edit: Resources.RI_MESSAGE_EDIT_MODULE,
  delete: Resources.RI_MESSAGE_DELETE_MODULE,
  'delete-all': '',
};

export function PhotoCardMenu({
  moduleId,
  title,
  canEdit = true,
  canDelete = true,
  groupPhotos = 0,
  onEdit,
  onDelete,
  onRefreshValidation,
}: PhotoCardMenuProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // Stays as it was when the menu opened: a verdict that arrives now would move "Delete" under the
  // finger that is about to press "Edit".
  const [hasRefresh, setHasRefresh] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [action, setAction] = useState<Action>('edit');
  const { anchor, layer, measureAnchor, measureBubble, place } = useBubblePlace('bottom', {
    gap: 0,
    // Android measures from below the status bar, but the menu's window begins at the screen's top.
    shift: StatusBar.currentHeight ?? 0,
  });

  const open = () => {
    setHasRefresh(!!onRefreshValidation);
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  const ask = (asked: Action) => {
    close();
    setAction(asked);
    setIsAsking(true);
  };
  const confirm = () => {
    setIsAsking(false);
    if (action === 'edit') onEdit();
    else onDelete();
  };

  return (
    <>
      <View ref={anchor} collapsable={false}>
        <Touchable
          testID={TestIds.photoCardMenuButton(moduleId)}
          accessibilityRole="button"
          accessibilityLabel={title}
          accessibilityState={{ expanded: isOpen }}
          hitSlop={Spacing.SMALL}
          style={styles.button}
          onPress={open}
        >
          <EllipsisVerticalIcon color={Color.BLACK_800} />
        </Touchable>
      </View>

      <ModalWindow
        visible={isOpen}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        onRequestClose={close}
      >
        <View
          ref={layer}
          collapsable={false}
          testID={TestIds.photoCardMenuModal(moduleId)}
          style={styles.layer}
          onLayout={measureAnchor}
        >
          <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={close} />
          <View
            accessibilityRole="menu"
            style={[styles.menu, place ? { left: place.left, top: place.top } : styles.unmeasured]}
            onLayout={measureBubble}
          >
            {hasRefresh && (
              <MenuItem
                testID={TestIds.photoCardMenuRefreshButton(moduleId)}
                label={t(Resources.RI_BUTTON_MODULE_OPTION_REFRESH)}
                onPress={() => {
                  onRefreshValidation?.();
                  close();
                }}
              />
            )}
            {canEdit && (
              <MenuItem
                testID={TestIds.photoCardMenuEditButton(moduleId)}
                label={t(Resources.RI_BUTTON_MODULE_OPTION_EDIT)}
                onPress={() => ask('edit')}
              />
            )}
            {canDelete && (
              <MenuItem
                testID={TestIds.photoCardMenuDeleteButton(moduleId)}
                label={t(Resources.RI_BUTTON_MODULE_OPTION_DELETE)}
                color={Color.RED_600}
                onPress={() => ask(canEdit ? 'delete' : 'delete-all')}
              />
            )}
          </View>
        </View>
      </ModalWindow>

      <ConfirmationDialogWrapper
        isOpen={isAsking}
        title={questions[action]}
        description={
          action === 'delete-all' ? <FreezerDeletionText photos={groupPhotos} /> : undefined
        }
        onConfirm={confirm}
        onCancel={() => setIsAsking(false)}
      />
    </>
  );
}

interface MenuItemProps {
  testID: string;
  label: string;
  color?: string;
  onPress: () => void;
}

function MenuItem({ testID, label, color = Color.BLACK_800, onPress }: MenuItemProps) {
  return (
    <Touchable testID={testID} accessibilityRole="menuitem" style={styles.item} onPress={onPress}>
      <BodyText color={color}>{label}</BodyText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...ellipse(Spacing.LARGE + Spacing.EXTRA_SMALL),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
  },
  layer: { flex: 1 },
  menu: {
    position: 'absolute',
    minWidth: 120,
    borderRadius: 3,
    backgroundColor: Color.WHITE,
    elevation: 5,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
  },
  unmeasured: { opacity: 0 },
  item: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Spacing.MEDIUM },
});
