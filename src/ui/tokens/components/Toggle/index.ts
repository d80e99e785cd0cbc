export { Toggle } from '@/ui/tokens/components/Toggle/Toggle';
