export { BottomSheet } from '@/ui/tokens/components/BottomSheet/BottomSheet';
