import { settings } from '@/platform/settings';

export const isDevMode: boolean = settings.isDevelopment;
