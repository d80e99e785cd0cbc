export { PlaceholderScreen as ScoreHistoryScreen } from '@/ui/PlaceholderScreen';
