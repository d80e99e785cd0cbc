export { InputField } from '@/ui/tokens/components/InputField/InputField';
