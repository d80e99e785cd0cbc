import { NavigationContainer } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { BeaconProvider } from '@/image_recognition/components/beacons/BeaconProvider';
import { BeaconTooltip } from '@/image_recognition/components/beacons/BeaconTooltip';
import {
  DangerButton,
  DangerOutlineButton,
  PrimaryButton,
  SecondaryButton,
} from '@/image_recognition/lists/IRButtonsIndex';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';
import { ConfirmationDialog } from '@/image_recognition/components/dialogs/ConfirmationDialog';
import { ConfirmationDialogWrapper } from '@/image_recognition/components/dialogs/ConfirmationDialogWrapper';
import {
  DeletionConfirmationBottomSheet,
  DiscardChangesDialog,
  DualActionError,
  FaqIconHeader,
  Image,
  ProductCardLabel,
  SafeCurrencyInput,
  SafeTextInput,
} from '@/image_recognition/lists/IRComponentsIndex';
import { MediaPlaceholder } from '@/image_recognition/components/MediaPlaceholder';
import { getWhatsNewStorageKey, RIWhatsNewModal } from '@/image_recognition/lists/WhatsNewIndex';
import { BEACON_CATALOG } from '@/image_recognition/state/beacons/BEACON_CATALOG';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { DefaultButton } from '@/ui/components/buttons/ButtonsIndex';
import { Touchable } from '@/ui/components/Touchable';
import { HelpOutlineIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { shelfPicture } from './shelfPicture';
import { Sample, sideBySide } from './Sample';
import { Section } from './Section';
import { Stage } from './Stage';

const BUTTONS = { PrimaryButton, SecondaryButton, DangerButton, DangerOutlineButton };
const LABELS = ['perfect-store', 'mandatory', 'optional', 'outOfStock', 'other'];

/** The components that only image recognition uses. */
export function Recognition() {
  const { t } = useTranslation();
  return (
    <Section title="Image recognition">
      {Object.entries(BUTTONS).map(([name, Button]) => (
        <Sample key={name} name={name} style={sideBySide}>
          <Button>{t(Resources.TRY_AGAIN)}</Button>
          <Button disabled>{t(Resources.TRY_AGAIN)}</Button>
        </Sample>
      ))}
      <Sample name="DiscardChangesDialog">
        <Stage>
          {(isOpen, setIsOpen) =>
            isOpen && <DiscardChangesDialog buttons={bothCall(() => setIsOpen(false))} />
          }
        </Stage>
      </Sample>
      <Sample name="ConfirmationDialog">
        <Stage height={400}>
          {(isOpen, setIsOpen) =>
            isOpen && (
              <ConfirmationDialog
                orientation="LANDSCAPE-LEFT"
                title={t(Resources.RI_MESSAGE_EXIT_CONFIRMATION)}
                description={t(Resources.RI_MESSAGE_WARNING_EXIT)}
                buttons={{
                  confirm: { label: t(Resources.EXIT), action: () => setIsOpen(false) },
                  cancel: { label: t(Resources.BACK), action: () => setIsOpen(false) },
                }}
              />
            )
          }
        </Stage>
      </Sample>
      <Sample name="ConfirmationDialogWrapper">
        <Question />
      </Sample>
      <Sample name="RIWhatsNewModal">
        <Announcement />
      </Sample>
      <Sample name="DeletionConfirmationBottomSheet">
        <Deletion />
      </Sample>
      <Sample name="DualActionError">
        <View style={{ height: 480 }}>
          <DualActionError
            title={t(Resources.RI_PHOTO_VALIDATION_ERROR_TITLE)}
            description={t(Resources.RI_PHOTO_VALIDATION_ERROR_DESCRIPTION)}
            abortMessage={t(Resources.RI_CONTINUE_NO_CHECK_QUALITY)}
            retryMessage={t(Resources.TRY_AGAIN)}
            onAbort={() => {}}
            onRetry={() => {}}
            customRetryConfig={{
              disabled: true,
              disabledTooltipMessage: t(Resources.RI_CONNECTION_PROBLEMS),
            }}
          />
        </View>
      </Sample>
      <Sample name="BeaconTooltip">
        <Beacons />
      </Sample>
      <Sample name="ProductCardLabel" style={sideBySide}>
        {LABELS.map((label) => (
          <ProductCardLabel key={label} id={label} labelKey={label} title={label} />
        ))}
      </Sample>
      <Sample name="SafeTextInput, SafeCurrencyInput" style={{ gap: Spacing.SMALL }}>
        <SafeTextInput placeholder="0" />
        <Price />
      </Sample>
      <Sample name="Image, MediaPlaceholder">
        <MediaPlaceholder source={shelfPicture} />
        <Image source={shelfPicture} style={{ width: 60, height: 80 }} />
      </Sample>
      <Sample name="FaqIconHeader" style={sideBySide}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <FaqIconHeader />
        </NavigationContainer>
      </Sample>
    </Section>
  );
}

const bothCall = (action: () => void) => ({ confirm: { action }, cancel: { action } });

function Question() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <DefaultButton onPress={() => setIsOpen(true)}>Open</DefaultButton>
      <ConfirmationDialogWrapper
        isOpen={isOpen}
        title={Resources.RI_MESSAGE_EDIT_MODULE}
        onConfirm={close}
        onCancel={close}
      />
    </>
  );
}

function Announcement() {
  const { t } = useTranslation();
  const [shows, setShows] = useState(0);
  const open = () => {
    keyValueStorage.remove(getWhatsNewStorageKey('RI_FOCUS_EXPOSURE'));
    setShows(shows + 1);
  };
  return (
    <>
      <DefaultButton onPress={open}>Open</DefaultButton>
      {shows > 0 && (
        <RIWhatsNewModal
          key={shows}
          modalKey="RI_FOCUS_EXPOSURE"
          type="daily"
          mediaSource={shelfPicture}
          title={t(Resources.RI_WHATS_NEW_MODAL_FOCUS_EXPOSURE_TITLE)}
          description={t(Resources.RI_WHATS_NEW_MODAL_FOCUS_EXPOSURE_DESCRIPTION)}
        />
      )}
    </>
  );
}

const PLACEMENTS = ['right', 'bottom', 'top', 'left'] as const;

/** Beacons whose tooltips open at a press. */
function Beacons() {
  const [shown, setShown] = useState<string>('bottom');
  const { tooltip } = BEACON_CATALOG[0];
  return (
    <View style={styles.beacons}>
      <BeaconProvider>
        {PLACEMENTS.map((placement) => (
          <BeaconTooltip
            key={placement}
            {...tooltip}
            placement={placement}
            visible={shown === placement}
            anchorComponent={
              <Touchable testID={`beacon-${placement}`} onPress={() => setShown(placement)}>
                <HelpOutlineIcon color={Color.WHITE} />
              </Touchable>
            }
            onDismiss={() => setShown('')}
          />
        ))}
      </BeaconProvider>
    </View>
  );
}

function Deletion() {
  const { t } = useTranslation();
  const sheet = useRef<SheetControl>(null);
  return (
    <>
      <DefaultButton onPress={() => sheet.current?.present()}>Open</DefaultButton>
      <DeletionConfirmationBottomSheet
        ref={sheet}
        title={t(Resources.RI_MODULE_VIEW_DELETE_TITLE)}
        subtitle={t(Resources.RI_MODULE_VIEW_DELETE_SUBTITLE, { moduleNumber: 2 })}
        onConfirm={async () => {}}
      />
    </>
  );
}

function Price() {
  const [price, setPrice] = useState<number | null>(1234.5);
  return <SafeCurrencyInput value={price} onChangeValue={setPrice} prefix="R$ " />;
}

const styles = StyleSheet.create({
  beacons: {
    height: 300,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: Color.BLACK_700,
  },
});
