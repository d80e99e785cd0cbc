/** The second design system's components; their icons stay inside the kit. */
export { Badge } from '@/ui/tokens/components/Badge';
export { BottomSheet } from '@/ui/tokens/components/BottomSheet';
export { BottomSheetActions } from '@/ui/tokens/components/BottomSheetActions';
export { BottomSheetHeader } from '@/ui/tokens/components/BottomSheetHeader';
export { BottomSheetOverlay } from '@/ui/tokens/components/BottomSheetOverlay';
export { Button } from '@/ui/tokens/components/Button';
export { ButtonGroup } from '@/ui/tokens/components/ButtonGroup';
export { Checkbox } from '@/ui/tokens/components/Checkbox';
export { Dropdown } from '@/ui/tokens/components/Dropdown';
export { InputField } from '@/ui/tokens/components/InputField';
export { Radio } from '@/ui/tokens/components/Radio';
export { SearchField } from '@/ui/tokens/components/SearchField';
export { TextareaInputField } from '@/ui/tokens/components/TextareaInputField';
export { Toggle } from '@/ui/tokens/components/Toggle';
