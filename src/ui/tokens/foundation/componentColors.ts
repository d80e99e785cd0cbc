import { STEPS, type Ramp, type Step } from '@/ui/tokens/foundation/fillRamp';
import { ramps } from '@/ui/tokens/foundation/ramps';
import {
  always,
  BLACK,
  brand,
  either,
  error,
  gray,
  rgba,
  success,
  TRANSPARENT,
  warning,
  WHITE,
  whiteOrGray,
  type Tint,
} from '@/ui/tokens/foundation/tint';

const TENTHS = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100] as const;
const NINE_STEPS = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900] as const;
const HUE_STEPS = [50, 100, 200, 300, 400, 500, 600, 700] as const;

type Numbered<Name extends string, Count extends number, Suffix extends string = ''> = Record<
  `${Name}${Count}${Suffix}`,
  Tint
>;

/** Makes a token for each number, with the number in the token's name. */
const number = <Name extends string, Count extends number, Suffix extends string = ''>(
  name: Name,
  counts: readonly Count[],
  getTint: (count: Count) => Tint,
  suffix = '' as Suffix,
) =>
  Object.fromEntries(
    counts.map((count) => [`${name}${count}${suffix}`, getTint(count)]),
  ) as Numbered<Name, Count, Suffix>;

/** Dark palettes use the steps of a ramp in the opposite order. */
const mirror = (step: Step): Step => STEPS[STEPS.length - STEPS.indexOf(step)];

const hue = <Name extends string>(name: Name, ramp: Ramp) =>
  number(name, HUE_STEPS, (step) => either(ramp[step], ramp[mirror(step)]));

/** The darkest grey is the dark palette's background, on which it would be invisible. */
const DARK_GRAYS: Partial<Record<Step, Step>> = { 50: 900, 100: 800, 200: 700 };
const utilityGray = (step: Step) => gray(step, DARK_GRAYS[step] ?? mirror(step));

/** Makes tokens of one colour in steps of transparency; dark palettes use the other colour. */
const alpha = <Name extends string>(name: Name, light: string, dark: string) => {
  const fade = (color: string, percent: number) => {
    if (percent === 100) return color;
    const [red, green, blue] = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
    return rgba([red, green, blue], percent / 100);
  };
  return number(name, TENTHS, (percent) => either(fade(light, percent), fade(dark, percent)));
};
const DARK_PAGE = ramps.grayDarkMode[950];

/** Colours for single components, and plain hues for charts, tags and the like. */
export const componentColors = {
  alpha: {
    ...alpha('alphaWhite', WHITE, DARK_PAGE),
    ...alpha('alphaBlack', BLACK, WHITE),
  },
  utility: {
    gray: number('utilityGray', NINE_STEPS, utilityGray),
    brand: {
      ...number('utilityBrand', NINE_STEPS, (step) => brand(step, mirror(step))),
      ...number(
        'utilityBrand',
        NINE_STEPS,
        (step) => (scheme) => (scheme.isDark ? utilityGray(step)(scheme) : scheme.brand[step]),
        'Alt',
      ),
    },
    error: hue('utilityError', ramps.error),
    warning: hue('utilityWarning', ramps.warning),
    success: hue('utilitySuccess', ramps.success),
    grayBlue: hue('utilityGrayBlue', ramps.grayBlue),
    green: hue('utilityGreen', ramps.green),
    blueLight: hue('utilityBlueLight', ramps.blueLight),
    blue: hue('utilityBlue', ramps.blue),
    blueDark: hue('utilityBlueDark', ramps.blueDark),
    indigo: hue('utilityIndigo', ramps.indigo),
    purple: hue('utilityPurple', ramps.purple),
    fuchsia: hue('utilityFuchsia', ramps.fuchsia),
    pink: hue('utilityPink', ramps.pink),
    orangeDark: hue('utilityOrangeDark', ramps.orangeDark),
    orange: hue('utilityOrange', ramps.orange),
    yellow: hue('utilityYellow', ramps.yellow),
  },
  components: {
    appStoreBadges: { appStoreBadgeBorder: always('#A6A6A6') },
    avatars: { avatarStylesBgNeutral: always('#E0E0E0') },
    buttons: {
      buttonPrimaryIcon: gray(400, 600),
      buttonPrimaryIconHover: gray(300, 700),
      buttonDestructivePrimaryIcon: error(300),
      buttonDestructivePrimaryIconHover: error(200),
      buttonPrimaryBg: gray(950, 50),
      buttonPrimaryBgHover: gray(800, 200),
      buttonPrimaryFg: whiteOrGray(950),
      buttonAccentBg: brand(600),
      buttonAccentBgHover: brand(700),
      buttonAccentFg: always(WHITE),
      buttonAccentIcon: always(WHITE),
    },
    footers: { footerButtonFg: brand(200), footerButtonFgHover: always(WHITE) },
    icons: {
      icons: { iconFgBrand: brand(600, 400), iconFgBrandOnBrand: brand(200) },
      featuredIcons: {
        featuredIconLightFgBrand: brand(600, 200),
        featuredIconLightFgGray: gray(500, 400),
        featuredIconLightFgError: error(600, 200),
        featuredIconLightFgWarning: warning(600, 200),
        featuredIconLightFgSuccess: success(600, 200),
      },
    },
    mockups: { screenMockupBorder: gray(900, 700) },
    sliders: { sliderHandleBg: always(WHITE), sliderHandleBorder: brand(600, 500) },
    toggles: {
      toggleButtonFgDisabled: gray(50, 600),
      toggleBorder: either(ramps.grayLightMode[300], TRANSPARENT),
      toggleSlimBorderPressed: ({ isDark, brand: ramp }: Parameters<Tint>[0]) =>
        isDark ? TRANSPARENT : ramp[600],
      toggleSlimBorderPressedHover: ({ isDark, brand: ramp }: Parameters<Tint>[0]) =>
        isDark ? TRANSPARENT : ramp[700],
    },
    tooltips: { tooltipSupportingText: gray(300, 300) },
    textEditor: { textEditorIconFg: gray(400, 600), textEditorIconFgActive: gray(500, 400) },
  },
};
