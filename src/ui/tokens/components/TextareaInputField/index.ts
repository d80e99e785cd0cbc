export { TextareaInputField } from '@/ui/tokens/components/TextareaInputField/TextareaInputField';
