import type { TranslationTable } from '@/i18n/TranslationTable';
import { agreements } from '@/i18n/tables/pt/agreements';
import { general } from '@/i18n/tables/pt/general';
import { imageRecognition } from '@/i18n/tables/pt/imageRecognition';
import { imageRecognitionGuides } from '@/i18n/tables/pt/imageRecognitionGuides';
import { perfectStore } from '@/i18n/tables/pt/perfectStore';
import { pointOfSale } from '@/i18n/tables/pt/pointOfSale';
import { privacyNotice } from '@/i18n/tables/pt/privacyNotice';
import { productLineRegister } from '@/i18n/tables/pt/productLineRegister';
import { sellout } from '@/i18n/tables/pt/sellout';
import { storeHub } from '@/i18n/tables/pt/storeHub';

export const TranslationTablePt: TranslationTable = {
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
