export const ThemeFonts = {
  OPEN_SANS_BOLD: 'OpenSans-Bold',
  OPEN_SANS_BOLD_ITALIC: 'OpenSans-BoldItalic',
  OPEN_SANS_EXTRA_BOLD: 'OpenSans-ExtraBold',
  OPEN_SANS_EXTRA_BOLD_ITALIC: 'OpenSans-ExtraBoldItalic',
  OPEN_SANS_ITALIC: 'OpenSans-Italic',
  OPEN_SANS_LIGHT: 'OpenSans-Light',
  OPEN_SANS_LIGHT_ITALIC: 'OpenSans-LightItalic',
  OPEN_SANS_REGULAR: 'OpenSans-Regular',
  OPEN_SANS_SEMIBOLD: 'OpenSans-SemiBold',
  OPEN_SANS_SEMIBOLD_ITALIC: 'OpenSans-SemiBoldItalic',
} as const;
