import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { Asset } from 'expo-asset';

const WEIGHTS = { 400: Roboto_400Regular, 500: Roboto_500Medium, 700: Roboto_700Bold };

/** Android's own face, in which texts without a named one are written. */
export function loadRoboto(): void {
  for (const [weight, file] of Object.entries(WEIGHTS)) {
    const face = new FontFace('Roboto', `url(${Asset.fromModule(file).uri})`, { weight });
    // React Native's types know less of a page's fonts than browsers do.
    (document.fonts as unknown as Set<FontFace>).add(face);
  }
}
