import { useMemo } from 'react';
import { Camera } from 'react-native-vision-camera';
import {
  useBarcodeScannerOutput,
  type BarcodeFormat,
} from 'react-native-vision-camera-barcode-scanner';
import type { CodeReaderViewProps, CodeType } from '@/platform/camera/CameraSource';
import { getPhoneCamera } from '@/platform/camera/phoneCameras';

const FORMATS = { qr: 'qr-code', 'ean-13': 'ean-13', 'code-128': 'code-128' } as const;
const TYPES: Partial<Record<BarcodeFormat, CodeType>> = {
  'qr-code': 'qr',
  'ean-13': 'ean-13',
  'code-128': 'code-128',
};

// An error of a single picture doesn't matter: the next picture follows at once.
const readOn = () => {};

export function CodeReaderView({
  device,
  isActive,
  codeTypes,
  onCodesRead,
  style,
}: CodeReaderViewProps) {
  const wanted = codeTypes.join();
  // Kept between drawings, because a new list would restart the reader.
  const barcodeFormats = useMemo(
    () => (wanted.split(',') as CodeType[]).map((type) => FORMATS[type]),
    [wanted],
  );
  const output = useBarcodeScannerOutput({
    barcodeFormats,
    onError: readOn,
    onBarcodeScanned: (barcodes) => {
      const codes = barcodes.flatMap(({ format, rawValue }) => {
        const type = TYPES[format];
        return type && rawValue ? [{ type, value: rawValue }] : [];
      });
      if (codes.length > 0) onCodesRead(codes);
    },
  });
  const outputs = useMemo(() => [output], [output]);

  return (
    <Camera
      style={style}
      device={getPhoneCamera(device)}
      outputs={outputs}
      isActive={isActive}
      onError={readOn}
    />
  );
}
