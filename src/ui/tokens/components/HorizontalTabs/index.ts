export { HorizontalTabs } from '@/ui/tokens/components/HorizontalTabs/HorizontalTabs';
