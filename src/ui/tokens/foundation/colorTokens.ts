import { colors } from '@/ui/tokens/foundation/colors';
import { componentColors } from '@/ui/tokens/foundation/componentColors';
import { ramps } from '@/ui/tokens/foundation/ramps';
import type { Scheme, Tint } from '@/ui/tokens/foundation/tint';

type Mixed<Node> = Node extends Tint ? string : { readonly [Key in keyof Node]: Mixed<Node[Key]> };

function mix<Node extends object>(node: Node, scheme: Scheme): Mixed<Node> {
  const entries = Object.entries(node).map(([name, value]: [string, Tint | object]) => [
    name,
    typeof value === 'function' ? value(scheme) : mix(value, scheme),
  ]);
  return Object.fromEntries(entries) as Mixed<Node>;
}

const createPalette = (scheme: Scheme) => ({
  colors: mix(colors, scheme),
  componentColors: mix(componentColors, scheme),
});

export type Palette = ReturnType<typeof createPalette>;

export const colorTokens = {
  /** The host app's palette. */
  mirvo: createPalette({ isDark: false, brand: ramps.mirvo }),
  /** The palette of the company that makes the app. */
  kestrune: createPalette({ isDark: false, brand: ramps.kestrune }),
  mirvosDarkmode: createPalette({ isDark: true, brand: ramps.mirvo }),
};
