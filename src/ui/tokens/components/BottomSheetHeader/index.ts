export { BottomSheetHeader } from '@/ui/tokens/components/BottomSheetHeader/BottomSheetHeader';
