import type { StylesFactory } from '@/ui/theme/StylesFactory';
import type { Theme, ThemeMode } from '@/ui/theme/Theme';
import { useTheme } from '@/ui/theme/useTheme';

type StylesClass<Factory extends StylesFactory> = new (theme: Theme, mode?: ThemeMode) => Factory;

const keptTables = new WeakMap<Theme, Map<unknown, unknown>>();

/** The component's style table for the current theme, which all its instances share. */
export function useStyles<Factory extends StylesFactory>(
  Styles: StylesClass<Factory>,
): ReturnType<Factory['get']> {
  const { theme, mode } = useTheme();
  const tables = keptTables.get(theme) ?? new Map<unknown, unknown>();
  keptTables.set(theme, tables);
  if (!tables.has(Styles)) tables.set(Styles, new Styles(theme, mode).get());
  return tables.get(Styles) as ReturnType<Factory['get']>;
}
