import type { Palette } from '@/ui/tokens/foundation/colorTokens';
import { radius, spacing, typography } from '@/ui/tokens/foundation/scales';

/** Makes the theme that the second design system's components use. */
export function createTokenTheme({ colors, componentColors }: Palette) {
  const { text, border, foreground, background, effects } = colors;
  const { utility, components } = componentColors;
  const { none, xxs, xs, sm, md, lg, xl, xl2, xl3, xl4 } = spacing;
  const { fontSize, lineHeight, fontWeight } = typography;

  return {
    colors: {
      textPrimary: text.textPrimary,
      textSecondary: text.textSecondary,
      textTertiary: text.textTertiary,
      textDisabled: text.textDisabled,
      textPlaceholder: text.textPlaceholder,
      textError: text.textErrorPrimary,
      textSuccess: text.textSuccessPrimary,
      textWarning: text.textWarningPrimary,
      textWhite: text.textWhite,
      textLink: text.textLink,
      textBrandPrimary: text.textBrandPrimary,
      textBrandTertiary: text.textBrandTertiary,
      backgroundPrimary: background.bgPrimary,
      backgroundSecondary: background.bgSecondary,
      backgroundTertiary: background.bgTertiary,
      backgroundHoverPrimary: background.bgPrimaryHover,
      backgroundDisabled: background.bgDisabled,
      backgroundDisabledSubtle: background.bgDisabledSubtle,
      backgroundError: background.bgErrorPrimary,
      backgroundErrorSolid: background.bgErrorSolid,
      backgroundSuccess: background.bgSuccessPrimary,
      backgroundWarning: background.bgWarningPrimary,
      fgQuaternary: foreground.fgQuaternary,
      fgSuccessSecondary: foreground.fgSuccessSecondary,
      borderPrimary: border.borderPrimary,
      borderSecondary: border.borderSecondary,
      borderDisabledSubtle: border.borderDisabledSubtle,
      borderError: border.borderError,
      borderBrand: border.borderBrand,
      buttonAccentBg: components.buttons.buttonAccentBg,
      buttonAccentBgHover: components.buttons.buttonAccentBgHover,
      backgroundActive: background.bgActive,
      textSecondaryHover: text.textSecondaryHover,
      shadowXs: effects.shadows.shadowXs,
      toggleButtonFgDisabled: components.toggles.toggleButtonFgDisabled,
      backgroundQuaternary: background.bgQuaternary,
      fgBrandPrimary: foreground.fgBrandPrimary,
      backgroundBrandSecondary: background.bgBrandSecondary,
      backgroundErrorSecondary: background.bgErrorSecondary,
      backgroundWarningSecondary: background.bgWarningSecondary,
      backgroundOverlay: background.bgOverlay,
      backgroundBrand: background.bgBrandPrimary,
      borderBrandSubtle: utility.brand.utilityBrand200,
      borderErrorSubtle: utility.error.utilityError200,
      borderWarningSubtle: utility.warning.utilityWarning200,
      borderSuccessSubtle: utility.success.utilitySuccess200,
      textBrandSecondary: text.textBrandSecondary,
      textErrorPrimary: text.textErrorPrimary,
      textWarningPrimary: text.textWarningPrimary,
      textSuccessPrimary: text.textSuccessPrimary,
      focusRing: effects.focusRings.focusRing,
    },
    spacing: { none, xxs, xs, sm, md, lg, xl, xl2, xl3, xl4 },
    borderRadii: {
      none: radius.none,
      xxs: radius.xxs,
      xs: radius.xs,
      sm: radius.sm,
      md: radius.md,
      lg: radius.lg,
      xl: radius.xl,
      '2xl': radius.xl2,
      full: radius.full,
    },
    typography: {
      fontSize: pickSizes(fontSize),
      lineHeight: pickSizes(lineHeight),
      fontWeight: {
        regular: fontWeight.regular,
        medium: fontWeight.medium,
        semibold: fontWeight.semibold,
        bold: fontWeight.bold,
      },
    },
  };
}

export type TokenTheme = ReturnType<typeof createTokenTheme>;

type TextSize = 'textXs' | 'textSm' | 'textMd' | 'textLg' | 'textXl' | 'displaySm' | 'displayMd';

const pickSizes = (scale: Record<TextSize, number>): Record<TextSize, number> => ({
  textXs: scale.textXs,
  textSm: scale.textSm,
  textMd: scale.textMd,
  textLg: scale.textLg,
  textXl: scale.textXl,
  displaySm: scale.displaySm,
  displayMd: scale.displayMd,
});
