import type { Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { Size } from '@/platform/ImageTransform';

export type CameraLens = 'wide-angle-camera' | 'ultra-wide-angle-camera' | 'telephoto-camera';
export type CameraPermission = 'granted' | 'denied' | 'restricted' | 'not-determined';

/** One camera as the system offers it; it may join several lenses. */
export interface CameraDevice {
  id: string;
  position: 'back' | 'front' | 'external';
  physicalDevices: CameraLens[];
  isMultiCam: boolean;
  /** In the phone's own units: the wide lens shows its whole picture at `neutralZoom`. */
  minZoom: number;
  neutralZoom: number;
  maxZoom: number;
  hasFlash: boolean;
  hasTorch: boolean;
  supportsFocus: boolean;
  /** In the phone's own steps; absent where the exposure can't be changed. */
  minExposure?: number;
  maxExposure?: number;
  /** Wider than high. */
  photoSizes: Size[];
}

export interface CameraSource {
  getPermission(): CameraPermission;
  /** Asks the user, where the system still lets the app ask. */
  requestPermission(): Promise<CameraPermission>;
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>;
  loadDevices(): Promise<CameraDevice[]>;
  /** What was loaded last; empty before. */
  getDevices(): CameraDevice[];
}

export interface TakenPhoto {
  /** A JPEG in the cache folder; whoever asked for it removes it. */
  path: string;
  /** Of the pixels as they are stored, before the orientation tag turns them. */
  width: number;
  height: number;
  /** "portrait": the stored pixels are upright. */
  orientation: 'portrait' | 'portrait-upside-down' | 'landscape-left' | 'landscape-right';
  isRawPhoto: boolean;
  isMirrored: boolean;
}

export interface PhotoOptions {
  /** Ignored by a camera without flash. */
  flash?: 'on' | 'off';
  enableAutoRedEyeReduction?: boolean;
  enableAutoDistortionCorrection?: boolean;
}

export interface CameraHandle {
  takePhoto(options?: PhotoOptions): Promise<TakenPhoto>;
  /** What the view shows, for emulators, whose cameras take no photos. Quality: 0 to 100. */
  takeSnapshot(options?: { quality?: number }): Promise<TakenPhoto>;
  /** At a point of the view; fails when another point is asked for meanwhile. */
  focus(point: { x: number; y: number }): Promise<void>;
}

export interface CameraViewProps {
  ref?: Ref<CameraHandle>;
  device: CameraDevice;
  isActive: boolean;
  /** One of the device's. */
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
