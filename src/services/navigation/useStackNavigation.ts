import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RouteParams } from '@/services/navigation/RouteParams';

type StackNavigation = NativeStackNavigationProp<Pick<RouteParams, keyof RouteParams>>;

/** For screens that replace themselves, or go back several screens with `popTo`. */
export const useStackNavigation = () => useNavigation<StackNavigation>();
