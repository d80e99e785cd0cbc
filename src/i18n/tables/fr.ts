import type { TranslationTable } from '@/i18n/TranslationTable';
import { agreements } from '@/i18n/tables/fr/agreements';
import { general } from '@/i18n/tables/fr/general';
import { imageRecognition } from '@/i18n/tables/fr/imageRecognition';
import { imageRecognitionGuides } from '@/i18n/tables/fr/imageRecognitionGuides';
import { perfectStore } from '@/i18n/tables/fr/perfectStore';
import { pointOfSale } from '@/i18n/tables/fr/pointOfSale';
import { privacyNotice } from '@/i18n/tables/fr/privacyNotice';
import { productLineRegister } from '@/i18n/tables/fr/productLineRegister';
import { sellout } from '@/i18n/tables/fr/sellout';
import { storeHub } from '@/i18n/tables/fr/storeHub';

export const TranslationTableFr: TranslationTable = {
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
