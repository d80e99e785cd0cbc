export { ProgressBar } from '@/ui/tokens/components/ProgressBar/ProgressBar';
