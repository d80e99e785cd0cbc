export { Avatar } from '@/ui/tokens/components/Avatar/Avatar';
