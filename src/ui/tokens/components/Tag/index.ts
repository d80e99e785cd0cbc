export { Tag } from '@/ui/tokens/components/Tag/Tag';
