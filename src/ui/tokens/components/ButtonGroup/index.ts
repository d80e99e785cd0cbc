export { ButtonGroup } from '@/ui/tokens/components/ButtonGroup/ButtonGroup';
