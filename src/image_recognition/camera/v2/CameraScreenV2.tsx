import { useState } from 'react';
import { StatusBar, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CameraFooterV2 } from '@/image_recognition/camera/capture/CameraFooterV2';
import { CameraCoverContext } from '@/image_recognition/camera/controls/notices/CameraCoverContext';
import { CameraPermissionDeniedResult } from '@/image_recognition/camera/controls/pages/CameraPermissionDeniedResult';
import { NoCameraResult } from '@/image_recognition/camera/controls/pages/NoCameraResult';
import { CameraProtocolSelector } from '@/image_recognition/camera/controls/protocol/CameraProtocolSelector';
import { useAvailableCameraDeviceV2 } from '@/image_recognition/camera/device/useAvailableCameraDeviceV2';
import { useCameraDevice } from '@/image_recognition/camera/device/useCameraDevice';
import { RICameraTutorial } from '@/image_recognition/camera/tutorial/RICameraTutorial';
import { useIsCameraTutorialOpen } from '@/image_recognition/camera/tutorial/useIsCameraTutorialOpen';
import { styles } from '@/image_recognition/camera/v2/CameraScreenV2.styles';
import { CameraExit } from '@/image_recognition/camera/v2/header/CameraExit';
import { CameraHeaderV2 } from '@/image_recognition/camera/v2/header/CameraHeaderV2';
import { CloseCameraType } from '@/image_recognition/camera/v2/header/CloseCameraType';
import { CameraSettingsMenuV2 } from '@/image_recognition/camera/v2/toolbar/CameraSettingsMenuV2';
import { CameraToolbarV2 } from '@/image_recognition/camera/v2/toolbar/CameraToolbarV2';
import { useCameraBeaconSuppression } from '@/image_recognition/camera/v2/useCameraBeaconSuppression';
import { useCameraScreenV2 } from '@/image_recognition/camera/v2/useCameraScreenV2';
import { CameraV2 } from '@/image_recognition/camera/v2/view/CameraV2';
import { ZoomSelectorV2 } from '@/image_recognition/camera/v2/zoom/ZoomSelectorV2';
import { useCameraIsActive } from '@/image_recognition/hooks/useCameraIsActive';
import type { CameraRef } from '@/image_recognition/state/records/CameraState';
import { Color } from '@/ui/theme/Color';

/** The second-generation camera. */
export function CameraScreenV2() {
  useAvailableCameraDeviceV2();
  useCameraBeaconSuppression();
  const { cameraRef, permission } = useCameraScreenV2();
  const { device, format, isLoading } = useCameraDevice();

  if (permission === 'granted' && (isLoading || (device && format))) {
    return <CameraLayout cameraRef={cameraRef} />;
  }
  const Result = permission === 'granted' ? NoCameraResult : CameraPermissionDeniedResult;
  return (
    <CameraExit>
      {({ onClose }) => <Result onClose={() => void onClose(CloseCameraType.CLOSE_BUTTON)} />}
    </CameraExit>
  );
}

function CameraLayout({ cameraRef }: { cameraRef: CameraRef }) {
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const isTutorialOpen = useIsCameraTutorialOpen();
  const isInView = useCameraIsActive();
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar animated barStyle="light-content" backgroundColor={Color.BLACK} />
      <View style={styles.header}>
        <CameraHeaderV2 />
      </View>
      <View style={styles.camera}>
        <CameraCoverContext value={isTutorialOpen || !isInView}>
          <CameraV2 cameraRef={cameraRef} />
        </CameraCoverContext>
      </View>
      <View style={styles.toolbar}>
        <CameraToolbarV2
          zoomSelector={<ZoomSelectorV2 isAuxiliaryMenuOpen={isMenuOpen} />}
          renderCameraSettings={() => <CameraSettingsMenuV2 />}
          onOpenChange={setIsMenuOpen}
        />
      </View>
      <View style={styles.protocols}>
        <CameraProtocolSelector />
      </View>
      <View style={styles.footer}>
        <CameraFooterV2 />
      </View>
      <RICameraTutorial />
    </SafeAreaView>
  );
}
