import type { SmartTask } from '@/services/host/contract';

/** The product tasks of survey category 5. */
export const smartTasks: Omit<SmartTask, 'isSent'>[] = [
  {
    id: 601,
    products: [
      { id: 9001, name: 'Orange juice 1 l', barCode: '7891000100103' },
      { id: 9002, name: 'Grape juice 1 l', barCode: '7891000100110' },
    ],
  },
  { id: 602, products: [{ id: 9004, name: 'Still water 500 ml', barCode: '7891000200100' }] },
  {
    id: 603,
    products: [
      {
        id: 9007,
        name: 'Citra orange nectar with calcium and vitamin D, family size 2 l',
        barCode: '7892000300111',
      },
    ],
  },
];
