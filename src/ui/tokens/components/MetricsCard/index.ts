export { MetricsCard } from '@/ui/tokens/components/MetricsCard/MetricsCard';
