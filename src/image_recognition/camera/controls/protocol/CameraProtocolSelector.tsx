import { StyleSheet, View } from 'react-native';
import { CameraProtocolModes } from '@/image_recognition/camera/controls/protocol/CameraProtocolModes';
import { CameraProtocolScroll } from '@/image_recognition/camera/controls/protocol/CameraProtocolScroll';
import { useCameraProtocolSelector } from '@/image_recognition/camera/controls/protocol/useCameraProtocolSelector';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';

/**
 * The strip in which the promoter chooses the protocol, by a tap on its name or by moving it to the
 * middle.
 */
export function CameraProtocolSelector() {
  const selector = useCameraProtocolSelector();
  return (
    <View style={styles.box} onLayout={selector.onContainerLayout}>
      <CameraProtocolScroll
        testID={CameraScreenV2TestIds.protocolScrollView}
        scroll={selector.scroll}
        offsets={selector.offsets}
        shouldAnimate={selector.shouldAnimate}
        handleSnap={selector.handleSnap}
        onScrollBeginDrag={selector.onScrollBeginDrag}
      >
        <CameraProtocolModes
          cameraMode={selector.cameraMode}
          protocol={selector.protocol}
          canChange={selector.canChange}
          containerWidth={selector.containerWidth}
          getTestID={CameraScreenV2TestIds.protocolButton}
          onPressMode={selector.onChangeCameraProtocol}
          onItemLayout={selector.onItemLayout}
        />
      </CameraProtocolScroll>
    </View>
  );
}

const styles = StyleSheet.create({ box: { maxHeight: 32, justifyContent: 'center' } });
