import type { TranslationTable } from '@/i18n/TranslationTable';
import { agreements } from '@/i18n/tables/es/agreements';
import { general } from '@/i18n/tables/es/general';
import { imageRecognition } from '@/i18n/tables/es/imageRecognition';
import { imageRecognitionGuides } from '@/i18n/tables/es/imageRecognitionGuides';
import { perfectStore } from '@/i18n/tables/es/perfectStore';
import { pointOfSale } from '@/i18n/tables/es/pointOfSale';
import { privacyNotice } from '@/i18n/tables/es/privacyNotice';
import { productLineRegister } from '@/i18n/tables/es/productLineRegister';
import { sellout } from '@/i18n/tables/es/sellout';
import { storeHub } from '@/i18n/tables/es/storeHub';

export const TranslationTableEs: TranslationTable = {
  ...agreements,
  ...general,
  ...imageRecognition,
  ...imageRecognitionGuides,
  ...perfectStore,
  ...pointOfSale,
  ...privacyNotice,
  ...productLineRegister,
  ...sellout,
  ...storeHub,
};
