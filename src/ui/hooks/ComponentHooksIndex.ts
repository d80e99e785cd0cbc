export { useConfig } from '@/ui/hooks/useConfig';
export { useEvent } from '@/ui/hooks/useEvent';
export { useSwipeableTab } from '@/ui/hooks/useSwipeableTab';
export { useTheme } from '@/ui/theme/useTheme';
