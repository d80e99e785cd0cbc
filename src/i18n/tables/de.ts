import type { TranslationTable } from '@/i18n/TranslationTable';
import { agreements } from '@/i18n/tables/de/agreements';
import { general } from '@/i18n/tables/de/general';
import { imageRecognition } from '@/i18n/tables/de/imageRecognition';
import { imageRecognitionGuides } from '@/i18n/tables/de/imageRecognitionGuides';
import { perfectStore } from '@/i18n/tables/de/perfectStore';
import { pointOfSale } from '@/i18n/tables/de/pointOfSale';
import { privacyNotice } from '@/i18n/tables/de/privacyNotice';
import { productLineRegister } from '@/i18n/tables/de/productLineRegister';
import { sellout } from '@/i18n/tables/de/sellout';
import { storeHub } from '@/i18n/tables/de/storeHub';

export const TranslationTableDe: TranslationTable = {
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
