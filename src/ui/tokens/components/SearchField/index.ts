export { SearchField } from '@/ui/tokens/components/SearchField/SearchField';
