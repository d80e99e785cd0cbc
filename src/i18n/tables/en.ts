import type { TranslationTable } from '@/i18n/TranslationTable';
import { agreements } from '@/i18n/tables/en/agreements';
import { general } from '@/i18n/tables/en/general';
import { imageRecognition } from '@/i18n/tables/en/imageRecognition';
import { imageRecognitionGuides } from '@/i18n/tables/en/imageRecognitionGuides';
import { perfectStore } from '@/i18n/tables/en/perfectStore';
import { pointOfSale } from '@/i18n/tables/en/pointOfSale';
import { privacyNotice } from '@/i18n/tables/en/privacyNotice';
import { productLineRegister } from '@/i18n/tables/en/productLineRegister';
import { sellout } from '@/i18n/tables/en/sellout';
import { storeHub } from '@/i18n/tables/en/storeHub';

export const TranslationTableEn: TranslationTable = {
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
