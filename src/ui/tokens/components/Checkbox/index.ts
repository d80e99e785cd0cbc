export { Checkbox } from '@/ui/tokens/components/Checkbox/Checkbox';
