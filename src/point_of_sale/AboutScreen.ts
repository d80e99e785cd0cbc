export { PlaceholderScreen as AboutScreen } from '@/ui/PlaceholderScreen';
