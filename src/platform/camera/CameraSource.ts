import type { Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { Size } from '@/platform/pictures/ImageTransform';

export type CameraLens = 'wide-angle-camera' | 'ultra-wide-angle-camera' | 'telephoto-camera';
export type CameraPermission = 'granted' | 'denied' | 'restricted' | 'not-determined';

/** One camera as the system offers it; it may join several lenses. */
export interface CameraDevice {
  id: string;
  position: 'back' | 'front' | 'external';
  physicalDevices: CameraLens[];
  isMultiCam: boolean;
  /**
   * All zooms are in the phone's own units: at `neutralZoom` the wide lens shows its whole picture.
   */
  minZoom: number;
  neutralZoom: number;
  maxZoom: number;
  hasFlash: boolean;
  hasTorch: boolean;
  supportsFocus: boolean;
  /** The exposure in the phone's own steps; absent if the exposure can't be changed. */
  minExposure?: number;
  maxExposure?: number;
  /** The sizes that photos can have, each in landscape. */
  photoSizes: Size[];
}

export interface CameraSource {
  getPermission(): CameraPermission;
  /** Asks the user, if the system still allows that. */
  requestPermission(): Promise<CameraPermission>;
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>;
  loadDevices(): Promise<CameraDevice[]>;
  /** The devices that were loaded last; none before that. */
  getDevices(): CameraDevice[];
}

export interface TakenPhoto {
  /** A JPEG in the cache folder. The caller of `takePhoto` has to remove it. */
  path: string;
  /** Width and height of the stored pixels, before the orientation tag turns them. */
  width: number;
  height: number;
  /** The side of the stored pixels that is the picture's top; "portrait" if they are upright. */
  orientation: 'portrait' | 'portrait-upside-down' | 'landscape-left' | 'landscape-right';
  isRawPhoto: boolean;
  isMirrored: boolean;
}

export interface PhotoOptions {
  /** Has no effect on a camera without flash. */
  flash?: 'on' | 'off';
  enableAutoRedEyeReduction?: boolean;
  enableAutoDistortionCorrection?: boolean;
}

export interface CameraHandle {
  takePhoto(options?: PhotoOptions): Promise<TakenPhoto>;
  /**
   * Takes a picture of the view, for emulators, whose cameras take no photos. Quality: 0 to 100.
   */
  takeSnapshot(options?: { quality?: number }): Promise<TakenPhoto>;
  /** Focuses on a point of the view. Fails if another point follows before the focus is found. */
  focus(point: { x: number; y: number }): Promise<void>;
}

export interface CameraViewProps {
  ref?: Ref<CameraHandle>;
  device: CameraDevice;
  isActive: boolean;
  /** One of the device's `photoSizes`. */
  photoSize: Size;
  photoQualityBalance?: 'speed' | 'balanced' | 'quality';
  zoom?: SharedValue<number>;
  exposure?: number;
  onStarted?(): void;
  onError?(error: Error): void;
  onLayout?(event: LayoutChangeEvent): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export type CodeType = 'qr' | 'ean-13' | 'code-128';

export interface ReadCode {
  type: CodeType;
  value: string;
}

export interface CodeReaderViewProps {
  device: CameraDevice;
  isActive: boolean;
  codeTypes: CodeType[];
  /** Called for every picture in which there are codes. */
  onCodesRead(codes: ReadCode[]): void;
  style?: StyleProp<ViewStyle>;
}
