import { changeBrowserPhone, type BrowserPhone } from '@/platform/browserPhone';
import { browserCameras } from '@/platform/camera/browserCameras';
import type { CameraPermission } from '@/platform/camera/CameraSource';
import { Choice } from './Choice';

type Changes = Record<string, Partial<BrowserPhone>>;

const HOLDS: Changes = {
  Upright: { held: { turn: 0, tilt: 0 } },
  'Top to the left': { held: { turn: 90, tilt: 0 } },
  'Top to the right': { held: { turn: -90, tilt: 0 } },
  'Upside down': { held: { turn: 180, tilt: 0 } },
  Tilted: { held: { turn: 10, tilt: 0 } },
  'Over a freezer': { held: { turn: 90, tilt: 75 } },
  'No gravity sensor': { hasGravitySensor: false },
};

const withFlash = (cameras: BrowserPhone['cameras'], hasFlash: boolean): Partial<BrowserPhone> => ({
  cameras: cameras.map((camera) => ({ ...camera, hasFlash, hasTorch: hasFlash })),
});

const CAMERAS: Changes = {
  'Two lenses': { cameras: browserCameras.separate },
  'Two lenses joined': { cameras: browserCameras.joined },
  'One lens': { cameras: browserCameras.wide },
  'One lens, no flash': withFlash(browserCameras.wide, false),
  'No back camera': { cameras: browserCameras.none },
};

const CODES: Changes = {
  'No code': { shownCode: undefined },
  'Orange juice': { shownCode: { type: 'ean-13', value: '7891000100103' } },
  'Unknown code': { shownCode: { type: 'qr', value: 'https://mirvo.example' } },
};

const allow = (cameraPermission: CameraPermission) => ({ cameraPermission });

const PERMISSIONS: Changes = {
  Allowed: allow('granted'),
  'Not asked yet': allow('not-determined'),
  Denied: allow('denied'),
};

/** Controls for how the phone is held and which cameras it has. */
export function PhoneInHand() {
  return (
    <>
      <PhoneChange label="How it is held" changes={HOLDS} />
      <PhoneChange label="Cameras" changes={CAMERAS} />
      <PhoneChange label="Camera permission" changes={PERMISSIONS} />
      <PhoneChange label="Code in view" changes={CODES} />
    </>
  );
}

function PhoneChange({ label, changes }: { label: string; changes: Changes }) {
  const change = (chosen: string) => {
    changeBrowserPhone(changes[chosen]);
    // Tells the module that the user has come back from the phone's settings.
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const options = Object.fromEntries(Object.keys(changes).map((name) => [name, name]));
  return <Choice label={label} options={options} onChange={change} />;
}
