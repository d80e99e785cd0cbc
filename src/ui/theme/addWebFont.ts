import { Asset } from 'expo-asset';

/** Gives a page one family with a file for each weight, where `loadAsync` knows only single faces. */
export function addWebFont(family: string, files: Record<number, number>): void {
  for (const [weight, file] of Object.entries(files)) {
    const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`, { weight });
    // React Native's types know less of a page's fonts than browsers do.
    (document.fonts as unknown as Set<FontFace>).add(face);
  }
}
