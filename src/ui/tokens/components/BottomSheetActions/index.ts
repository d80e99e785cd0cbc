export { BottomSheetActions } from '@/ui/tokens/components/BottomSheetActions/BottomSheetActions';
