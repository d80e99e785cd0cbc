import { AppRegistryComponent } from '@/app/AppRegistryComponent';
import { getTenantName } from '@/services/getTenantName';
import { smartTasks } from '../data/smartTasks';
import { surveyItem } from '../data/surveyItem';

const POS_ID = 7;
const ITINERARY_DATE = new Date().toISOString();

/** Everything that the host can open, with the properties that it would pass. */
export const openables: { name: string; props: object }[] = [
  { name: AppRegistryComponent.ABOUT_SCREEN, props: {} },
  { name: AppRegistryComponent.STORE_HUB_SCREEN, props: {} },
  { name: AppRegistryComponent.PERFECT_STORE_WIDGET, props: { posId: POS_ID } },
  {
    name: AppRegistryComponent.POINT_OF_SALE_HOME_SCREEN,
    props: { posId: POS_ID, itineraryDateISO8601: ITINERARY_DATE },
  },
  { name: AppRegistryComponent.POS_LISTING_SCREEN, props: {} },
  { name: AppRegistryComponent.STRATEGY_LIST_SCREEN, props: { posId: POS_ID } },
  {
    name: AppRegistryComponent.STRATEGY_DETAIL_SCREEN,
    props: { posId: POS_ID, employeeId: 34, strategyId: 9 },
  },
  { name: AppRegistryComponent.AGREEMENTS_SCREEN, props: {} },
  {
    name: AppRegistryComponent.IMAGE_RECOGNITION_HOME_SCREEN,
    // Surveys of other tenants would wait for an account of theirs.
    props: { ...surveyItem, tenant: getTenantName(window.mirvoServers) },
  },
  { name: AppRegistryComponent.IMAGE_RECOGNITION_MY_PERFORMANCE, props: {} },
  { name: AppRegistryComponent.AGREEMENT_TASK_GROUPS_SCREEN, props: { surveyCategoryId: 5 } },
  {
    name: AppRegistryComponent.SMART_TASK_GROUPS_SCREEN,
    props: {
      surveyCategoryId: 5,
      items: smartTasks.flatMap(({ id, products }) =>
        products?.map(({ name, barCode }) => ({ surveyId: id, productName: name, barCode })),
      ),
    },
  },
  { name: AppRegistryComponent.PRODUCTS_SCREEN, props: {} },
  { name: AppRegistryComponent.PRODUCT_LINE_REGISTER_SCREEN, props: {} },
  // The stand-in host's own: everything that the screens are drawn with.
  { name: 'Gallery', props: {} },
  { name: 'Results', props: { resultLevel: 'EDIT' } },
];
