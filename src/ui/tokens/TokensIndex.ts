/** The second design system's colours, scales and themes. */
export { colorTokens } from '@/ui/tokens/foundation/colorTokens';
export { primitives } from '@/ui/tokens/foundation/primitives';
export { radius, spacing, typography } from '@/ui/tokens/foundation/scales';
export { darkTheme, kestruneTheme, theme } from '@/ui/tokens/foundation/themes';
export { ThemeProvider } from '@/ui/tokens/foundation/ThemeProvider';
export { useTheme } from '@/ui/tokens/foundation/useTheme';
