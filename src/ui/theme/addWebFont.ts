import { Asset } from 'expo-asset';

/** Adds a font family with a file for each weight, which expo-font's `loadAsync` can't do. */
export function addWebFont(family: string, files: Record<number, number>): void {
  for (const [weight, file] of Object.entries(files)) {
    const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`, { weight });
    // React Native's types lack this method of browsers.
    (document.fonts as unknown as Set<FontFace>).add(face);
  }
}
