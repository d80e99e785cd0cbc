export { Badge } from '@/ui/tokens/components/Badge/Badge';
