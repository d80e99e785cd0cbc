export { PlaceholderScreen as PillarPerformanceScreen } from '@/ui/PlaceholderScreen';
