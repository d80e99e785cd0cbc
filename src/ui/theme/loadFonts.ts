import { OpenSans_300Light } from '@expo-google-fonts/open-sans/300Light';
import { OpenSans_300Light_Italic } from '@expo-google-fonts/open-sans/300Light_Italic';
import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_400Regular_Italic } from '@expo-google-fonts/open-sans/400Regular_Italic';
import { OpenSans_500Medium } from '@expo-google-fonts/open-sans/500Medium';
import { OpenSans_600SemiBold } from '@expo-google-fonts/open-sans/600SemiBold';
import { OpenSans_600SemiBold_Italic } from '@expo-google-fonts/open-sans/600SemiBold_Italic';
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold';
import { OpenSans_700Bold_Italic } from '@expo-google-fonts/open-sans/700Bold_Italic';
import { OpenSans_800ExtraBold } from '@expo-google-fonts/open-sans/800ExtraBold';
import { OpenSans_800ExtraBold_Italic } from '@expo-google-fonts/open-sans/800ExtraBold_Italic';
import { loadAsync } from 'expo-font';
import { addWebFont } from '@/ui/theme/addWebFont';
import type { ThemeFonts } from '@/ui/theme/ThemeFonts';

type FaceName = (typeof ThemeFonts)[keyof typeof ThemeFonts];

const faces: Record<FaceName, number> = {
  'OpenSans-Bold': OpenSans_700Bold,
  'OpenSans-BoldItalic': OpenSans_700Bold_Italic,
  'OpenSans-ExtraBold': OpenSans_800ExtraBold,
  'OpenSans-ExtraBoldItalic': OpenSans_800ExtraBold_Italic,
  'OpenSans-Italic': OpenSans_400Regular_Italic,
  'OpenSans-Light': OpenSans_300Light,
  'OpenSans-LightItalic': OpenSans_300Light_Italic,
  'OpenSans-Regular': OpenSans_400Regular,
  'OpenSans-SemiBold': OpenSans_600SemiBold,
  'OpenSans-SemiBoldItalic': OpenSans_600SemiBold_Italic,
};

/** Texts of the second design system choose their font by family and weight. */
const weights = {
  400: OpenSans_400Regular,
  500: OpenSans_500Medium,
  600: OpenSans_600SemiBold,
  700: OpenSans_700Bold,
};

/** For the browser only: on phones, the host app contains these fonts. */
export function loadFonts(): Promise<void> {
  addWebFont('Open Sans', weights);
  return loadAsync(faces);
}
