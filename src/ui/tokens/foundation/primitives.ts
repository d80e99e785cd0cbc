import { toRamp, type Ramp, type Step } from '@/ui/tokens/foundation/fillRamp';
import { ramps } from '@/ui/tokens/foundation/ramps';
import { BLACK, rgba, TRANSPARENT, WHITE } from '@/ui/tokens/foundation/tint';

/** The design tool's names for the steps. */
const KEYS = {
  '52': 25,
  '05': 50,
  '010': 100,
  '020': 200,
  '030': 300,
  '040': 400,
  '050': 500,
  '060': 600,
  '070': 700,
  '080': 800,
  '090': 900,
  '095': 950,
} as const satisfies Record<string, Step>;

type NamedRamp = Readonly<Record<keyof typeof KEYS, string>>;

const rename = (ramp: Ramp) =>
  Object.fromEntries(Object.entries(KEYS).map(([key, step]) => [key, ramp[step]])) as NamedRamp;

const OPACITIES = [0.98, 0.96, 0.94, 0.92, 0.8, 0.56, 0.5, 0.35, 0.16, 0.08, 0.04];
const grayDarkModeAlpha = toRamp((_, position) =>
  position < OPACITIES.length ? rgba([255, 255, 255], OPACITIES[position]) : TRANSPARENT,
);

const { brand, mirvo, kestrune, ...hues } = ramps;
const renamedHues = Object.fromEntries(
  Object.entries(hues).map(([name, ramp]) => [name, rename(ramp)]),
) as Record<keyof typeof hues, NamedRamp>;

/** The raw values under the design tool's names, so that they can be compared with its export. */
export const primitives = {
  colors: {
    base: { white: WHITE, black: BLACK, transparent: TRANSPARENT },
    ...renamedHues,
    grayDarkModeAlpha: rename(grayDarkModeAlpha),
    brand: { ...rename(brand), kestrune: rename(kestrune), mirvo: rename(mirvo) },
  },
  spacing: {
    px00: 0,
    // These two names begin with the character U+2024, not with a full stop.
    '\u202452px0': 2,
    px14: 4,
    '\u202456px1': 6,
    px28: 8,
    px312: 12,
    px416: 16,
    px520: 20,
    px624: 24,
    px832: 32,
    px1040: 40,
    px1248: 48,
    px1664: 64,
    px2080: 80,
    px2496: 96,
    px32128: 128,
    px40160: 160,
    px48192: 192,
    px56224: 224,
    px64256: 256,
    px80320: 320,
    px96384: 384,
    px120480: 480,
    px140560: 560,
    px160640: 640,
    px180720: 720,
    px192768: 768,
    ',024px2561': 1024,
    ',280px3201': 1280,
    ',440px3601': 1440,
    ',600px4001': 1600,
    ',920px4801': 1920,
  },
};
