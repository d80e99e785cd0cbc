import { View, type LayoutChangeEvent } from 'react-native';
import { CameraProtocolButton } from '@/image_recognition/camera/controls/protocol/CameraProtocolButton';
import type { ModeEntry } from '@/image_recognition/camera/controls/protocol/ModeEntry';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';

interface CameraProtocolModesProps {
  cameraMode: ModeEntry[];
  protocol: PhotoMode;
  canChange: (mode: PhotoMode) => boolean;
  /** The visible width of the strip. */
  containerWidth: number;
  getTestID: (index: number) => string;
  activeOpacity?: number;
  onPressMode: (index: number, mode: PhotoMode) => void;
  onItemLayout: (index: number, event: LayoutChangeEvent) => void;
}

/**
 * The protocols' names, with enough space on both sides for the first and last to reach the middle.
 */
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
          // Browsers report a button's new size, but not its new position. The key creates new
          // buttons for each width, which report both.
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
