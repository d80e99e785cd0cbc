/** Announcements of new functions, by their public names. */
export * from '@/image_recognition/components/whatsNew/DontShowItAgain';
export * from '@/image_recognition/components/whatsNew/RIWhatsNewModal';
export * from '@/image_recognition/components/whatsNew/useWhatsNew';
export * from '@/image_recognition/components/whatsNew/WhatsNewBadge';
export * from '@/image_recognition/components/whatsNew/WhatsNewKey';
export * from '@/image_recognition/components/whatsNew/WhatsNewModal';
export * from '@/image_recognition/components/whatsNew/WhatsNewModalType';
export { getWhatsNewStorageKey } from '@/image_recognition/components/whatsNew/whatsNewState';
