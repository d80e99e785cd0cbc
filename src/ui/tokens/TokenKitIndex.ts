export * from '@/ui/tokens/TokensIndex';
export * from '@/ui/tokens/TokenComponentsIndex';
