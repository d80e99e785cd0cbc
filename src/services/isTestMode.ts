import { settings } from '@/platform/settings';

export const isTestMode: boolean = settings.isTest;
