export { Dropdown } from '@/ui/tokens/components/Dropdown/Dropdown';
