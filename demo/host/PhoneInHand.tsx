import { browserCameras } from '@/platform/browserCameras';
import { changeBrowserPhone, type BrowserPhone } from '@/platform/browserPhone';
import type { CameraPermission } from '@/platform/CameraSource';

type Choices = Record<string, Partial<BrowserPhone>>;

const HOLDS: Choices = {
  'Held upright': { held: { turn: 0, tilt: 0 } },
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

const CAMERAS: Choices = {
  'Two lenses': { cameras: browserCameras.separate },
  'Two lenses joined': { cameras: browserCameras.joined },
  'One lens': { cameras: browserCameras.wide },
  'One lens, no flash': withFlash(browserCameras.wide, false),
  'No back camera': { cameras: browserCameras.none },
};

const CODES: Choices = {
  'No code in view': { shownCode: undefined },
  'Code of an orange juice': { shownCode: { type: 'ean-13', value: '7891000100103' } },
  'Unknown code': { shownCode: { type: 'qr', value: 'https://mirvo.example' } },
};

const allow = (cameraPermission: CameraPermission) => ({ cameraPermission });

const PERMISSIONS: Choices = {
  'Camera allowed': allow('granted'),
  'Not asked yet': allow('not-determined'),
  'Camera denied': allow('denied'),
};

/** How the phone is held, and which camera it has. */
export function PhoneInHand() {
  return (
    <div className="row">
      <Choice label="How the phone is held" choices={HOLDS} />
      <Choice label="Cameras" choices={CAMERAS} />
      <Choice label="Camera permission" choices={PERMISSIONS} />
      <Choice label="What the code reader sees" choices={CODES} />
    </div>
  );
}

function Choice({ label, choices }: { label: string; choices: Choices }) {
  return (
    <select
      aria-label={label}
      onChange={({ target }) => {
        changeBrowserPhone(choices[target.value]);
        // Whoever was in the phone's settings comes back to the app.
        document.dispatchEvent(new Event('visibilitychange'));
      }}
    >
      {Object.keys(choices).map((choice) => (
        <option key={choice}>{choice}</option>
      ))}
    </select>
  );
}
