import { useRoute } from '@react-navigation/native';
import { Placeholder } from '@/ui/Placeholder';

export function PlaceholderScreen() {
  const { name, params } = useRoute();
  return <Placeholder name={name} params={params} />;
}
