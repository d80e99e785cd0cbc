export { PlaceholderScreen as StrategyListScreen } from '@/ui/PlaceholderScreen';
