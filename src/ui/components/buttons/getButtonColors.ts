import { Color } from '@/ui/theme/Color';
import type { Palette } from '@/ui/theme/LightTheme';

export type ButtonType =
  | 'default'
  | 'primary'
  | 'secondary'
  | 'danger'
  | 'warning'
  | 'success'
  | 'modal'
  | 'black'
  | 'outlineBlack';

interface ButtonColors {
  background: string;
  border: string;
  label: string;
  /** The label's colour on a button without a solid background. */
  outlineLabel: string;
  disabledLabel: string;
  disabledBackground: string;
  /** Without this colour, the border gets that of the disabled background. */
  disabledBorder?: string;
}

export function getButtonColors(type: ButtonType, colors: Palette): ButtonColors {
  return {
    default: {
      background: colors.buttonDefaultColor,
      border: colors.buttonDefaultBorderColor,
      label: colors.buttonPrimaryColor,
      outlineLabel: colors.textColor,
      disabledLabel: colors.buttonDefaultDisabledTextColor,
      disabledBackground: colors.buttonDefaultColor,
      disabledBorder: colors.buttonDefaultDisabledBorderColor,
    },
    primary: {
      background: colors.buttonPrimaryColor,
      border: colors.buttonPrimaryBorderColor,
      label: colors.buttonPrimaryTextColor,
      outlineLabel: colors.buttonPrimaryColor,
      disabledLabel: colors.buttonPrimaryDisabledTextColor,
      disabledBackground: colors.buttonPrimaryDisabledColor,
    },
    secondary: {
      background: colors.buttonSecondaryColor,
      border: colors.buttonSecondaryBorderColor,
      label: colors.buttonSecondaryTextColor,
      outlineLabel: colors.buttonSecondaryTextColor,
      disabledLabel: colors.buttonSecondaryDisabledTextColor,
      disabledBackground: colors.buttonSecondaryDisabledColor,
    },
    danger: {
      background: colors.buttonDangerColor,
      border: colors.buttonDangerColor,
      label: colors.buttonDangerTextColor,
      outlineLabel: colors.buttonDangerColor,
      disabledLabel: colors.buttonColoredDisabledTextColor,
      disabledBackground: colors.buttonDangerDisabledColor,
    },
    warning: {
      background: colors.buttonWarningColor,
      border: colors.buttonWarningColor,
      label: colors.buttonWarningTextColor,
      outlineLabel: colors.buttonWarningColor,
      disabledLabel: colors.buttonColoredDisabledTextColor,
      disabledBackground: colors.buttonWarningDisabledColor,
    },
    success: {
      background: colors.buttonSuccessColor,
      border: colors.buttonSuccessColor,
      label: colors.buttonSuccessTextColor,
      outlineLabel: colors.buttonSuccessColor,
      disabledLabel: colors.buttonColoredDisabledTextColor,
      disabledBackground: colors.buttonSuccessDisabledColor,
    },
    modal: {
      background: colors.buttonSecondaryColor,
      border: colors.buttonSecondaryBorderColor,
      label: colors.buttonModalColor,
      outlineLabel: colors.buttonModalColor,
      disabledLabel: colors.buttonSecondaryDisabledTextColor,
      disabledBackground: colors.buttonSecondaryDisabledColor,
    },
    black: {
      background: Color.BLACK,
      border: Color.BLACK,
      label: Color.WHITE,
      outlineLabel: Color.BLACK_700,
      disabledLabel: Color.BLACK_600,
      disabledBackground: Color.BLACK_200,
    },
    outlineBlack: {
      background: Color.TRANSPARENT,
      border: Color.BLACK_200,
      label: Color.BLACK_700,
      outlineLabel: Color.BLACK_700,
      disabledLabel: Color.BLACK_300,
      disabledBackground: Color.TRANSPARENT,
    },
  }[type];
}
