export * from '@/ui/components/buttons/ButtonVariants';
export { CustomButton } from '@/ui/components/buttons/CustomButton';
export { SyncButton } from '@/ui/components/buttons/SyncButton';
export { CardFooterButton } from '@/ui/components/cards/CardFooterButton';
