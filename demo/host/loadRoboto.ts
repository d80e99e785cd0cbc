import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { addWebFont } from '@/ui/theme/addWebFont';

/** Loads Android's system font, which texts use when they name no other. */
export function loadRoboto(): void {
  addWebFont('Roboto', { 400: Roboto_400Regular, 500: Roboto_500Medium, 700: Roboto_700Bold });
}
