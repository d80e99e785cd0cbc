export const STEPS = [25, 50, 100, 200, 300, 400, 500, 600, 700, 800, 900, 950] as const;
export type Step = (typeof STEPS)[number];

/** The steps of one hue, from light to dark. */
export type Ramp = Readonly<Record<Step, string>>;

export const toRamp = (getColor: (step: Step, position: number) => string): Ramp =>
  Object.fromEntries(STEPS.map((step, position) => [step, getColor(step, position)])) as Ramp;

/** Makes a ramp from twelve colours in one text, separated by blanks. */
export function listRamp(colors: string): Ramp {
  const list = colors.split(' ');
  return toRamp((_, position) => list[position]);
}

/** Makes a ramp from a few known steps. The others are mixed from white, these steps and black. */
export function fillRamp(known: Partial<Ramp>): Ramp {
  const fixed = STEPS.flatMap((step, position) => {
    const color = known[step];
    return color ? [{ position, color }] : [];
  });
  const stops = [
    { position: -1, color: '#FFFFFF' },
    ...fixed,
    { position: STEPS.length, color: '#000000' },
  ];
  return toRamp((_, position) => {
    const next = stops.findIndex((stop) => stop.position >= position);
    const [from, to] = [stops[next - 1], stops[next]];
    return mix(from.color, to.color, (position - from.position) / (to.position - from.position));
  });
}

function mix(from: string, to: string, share: number): string {
  const channels = [1, 3, 5].map((start) => {
    const [first, last] = [from, to].map((color) => parseInt(color.slice(start, start + 2), 16));
    return Math.round(first + (last - first) * share)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${channels.join('')}`.toUpperCase();
}
