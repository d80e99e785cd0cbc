export { PlaceholderScreen as StrategyDetailsScreen } from '@/ui/PlaceholderScreen';
