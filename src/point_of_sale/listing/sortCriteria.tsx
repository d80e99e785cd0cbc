import { Resources } from '@/i18n/Resources';
import { Car, PerfectStoreStar } from '@/ui/icons/IconsIndex';

/** The sort criteria that the list offers. */
export const orderByCriteria = {
  name: true,
  lastVisit: false,
  pendingVisits: false,
  perfectStoreScore: false,
};

export type OrderByCriteriaFlags = typeof orderByCriteria;

const sortCriteria = [
  { flag: 'name', value: 'name', label: 'A-Z', text: Resources.POS_LIST_ORDER_BY_ALPHABETICAL },
  {
    flag: 'perfectStoreScore',
    value: 'perfectStorescore',
    label: <PerfectStoreStar />,
    text: Resources.POS_LIST_ORDER_BY_PERFECT_STORE_SCORE,
  },
  {
    flag: 'pendingVisits',
    value: 'pendingVisits',
    label: <Car />,
    text: Resources.POS_LIST_ORDER_BY_PENDING_VISITS,
  },
  {
    flag: 'lastVisit',
    value: 'lastVisit',
    label: <Car />,
    text: Resources.POS_DETAILS_DASHBOARD_TITLE_LAST_VISIT,
  },
] as const;

/** The offered sort criteria, in the order in which they are drawn. */
export const getSortCriteria = (flags: OrderByCriteriaFlags) =>
  sortCriteria.filter(({ flag }) => flags[flag]);
