import { View, type LayoutChangeEvent } from 'react-native';
import { CameraProtocolButton } from '@/image_recognition/camera/controls/protocol/CameraProtocolButton';
import type { ModeEntry } from '@/image_recognition/camera/controls/protocol/ModeEntry';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';

interface CameraProtocolModesProps {
  cameraMode: ModeEntry[];
  protocol: PhotoMode;
  canChange: (mode: PhotoMode) => boolean;
  /** Of the strip that shows the entries. */
  containerWidth: number;
  getTestID: (index: number) => string;
  activeOpacity?: number;
  onPressMode: (index: number, mode: PhotoMode) => void;
  onItemLayout: (index: number, event: LayoutChangeEvent) => void;
}

/** The protocols' names, with so much room about them that the first and last reach the middle. */
export function CameraProtocolModes({
  cameraMode,
  protocol,
  canChange,
  containerWidth,
  getTestID,
  activeOpacity,
  onPressMode,
  onItemLayout,
}: CameraProtocolModesProps) {
  const room = { width: containerWidth / 2 };
  return (
    <>
      <View testID="camera-protocol-mode-view" style={room} />
      {cameraMode.map(({ id, text }, index) => (
        <CameraProtocolButton
          // Browsers tell of a new size, not of a new place: each width has buttons of its own.
          key={`${id}${containerWidth}`}
          testID={getTestID(index)}
          text={text}
          isCurrent={id === protocol}
          disabled={!canChange(id)}
          activeOpacity={activeOpacity}
          onPress={() => onPressMode(index, id)}
          onLayout={(event) => onItemLayout(index, event)}
        />
      ))}
      <View style={room} />
    </>
  );
}
