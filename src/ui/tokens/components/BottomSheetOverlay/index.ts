export { BottomSheetOverlay } from '@/ui/tokens/components/BottomSheetOverlay/BottomSheetOverlay';
