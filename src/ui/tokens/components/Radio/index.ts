export { Radio } from '@/ui/tokens/components/Radio/Radio';
