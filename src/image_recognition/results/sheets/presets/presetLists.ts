import { PresetOption } from '@/image_recognition/results/sheets/presets/PresetOption';
import type { ResultCategory } from '@/image_recognition/state/results/ResultScreenFilter';

/** Whether both lists contain the same options in any order. */
export function isSamePresetOptions(first: readonly string[], second: readonly string[]): boolean {
  const others = new Set(second);
  const options = new Set(first);
  return (
    first.length === second.length &&
    options.size === others.size &&
    [...options].every((option) => others.has(option))
  );
}

/** Selects the option, or deselects it if it was selected. */
export const getPresetsOnChange = (option: string, presets: readonly string[]): string[] =>
  presets.includes(option) ? presets.filter((other) => other !== option) : [...presets, option];

/** Adds or removes the option which marks that a category is chosen. */
export function getPresetsOnChangeCategory(
  category: ResultCategory | undefined,
  presets: readonly string[],
): string[] {
  if (!category) return presets.filter((option) => option !== PresetOption.CATEGORY);
  return presets.includes(PresetOption.CATEGORY)
    ? [...presets]
    : [...presets, PresetOption.CATEGORY];
}
