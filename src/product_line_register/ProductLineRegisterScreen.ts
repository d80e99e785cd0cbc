export { PlaceholderScreen as ProductLineRegisterScreen } from '@/ui/PlaceholderScreen';
